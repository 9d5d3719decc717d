/*
 * Lists text keys so that number n, as ValueLine counts, finds its key at index n - 1.
 */
namespace Shardwake;

/// <summary>The texts behind numbers that start at 1.</summary>
public static class MenuTexts
{
    /// <summary>
    /// Static initialisers run from top to bottom, so Stages must stay above StagesShort and
    /// Languages above SpeechLanguages.
    /// </summary>
    public static readonly string[]
        Difficulties = ["label_mm_b_difficulty_easy", "label_mm_b_difficulty_medium", "label_mm_b_difficulty_hard"],
        Stages = [.. Enumerable.Range(1, 6).Select(stage => $"label_mmt_arc_stagename{stage}")],
        StagesShort = [.. Stages.Select(name => name + "_short")],
        Languages = LocalizationManager.LanguageLabels,
        SpeechLanguages = Languages[..LocalizationManager.SpokenLanguages],
        OffOn = ["label_mm_b_off", "label_mm_b_on"];
}
