namespace Shardwake;

/// <summary>The texts behind numbers that start at 1.</summary>
public static class MenuTexts
{
    public static readonly string[]
        Difficulties = ["label_mm_b_difficulty_easy", "label_mm_b_difficulty_medium", "label_mm_b_difficulty_hard"],
        Stages = [.. Enumerable.Range(1, 6).Select(stage => $"label_mmt_arc_stagename{stage}")],
        StagesShort = [.. Stages.Select(name => name + "_short")],
        Languages = [.. "eng ger jap esp fr it bra chi kor rus ned pol mex".Split(' ').Select(code => "label_lang_" + code)],
        SpeechLanguages = Languages[..3],
        OffOn = ["label_mm_b_off", "label_mm_b_on"];
}
