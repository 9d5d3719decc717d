/*
 * Holds the spelling rules of three languages and applies them to one word at a time. The
 * constructor splits a table into a dictionary, and the marks for start, end and whole word stay
 * part of the key. Read brings the word into the form of the keys, tries it as a whole, and
 * otherwise walks through it, with Match choosing the rule at each position. The result is a
 * string of signs for Mouth.Make, where upper and lower case mean different sounds.
 */
namespace Shardwake;

/// <summary>
/// Turns written words into the signs of <see cref="Mouth"/>, the longest match first. "x=y" holds anywhere, ".x=y" at
/// the start of a word, "x.=y" at its end, "x!=y" for the whole word. Close enough to be believed over a bad radio.
/// </summary>
sealed class Spelling
{
    /// <summary>
    /// The length of the longest rule for a part of a word, "already". A longer one would never be
    /// tried unless this grows; rules with "!" are looked up separately and may have any length.
    /// </summary>
    const int Longest = 7;

    /// <summary>
    /// Rules are separated by white space and their order has no meaning. A key that occurs twice
    /// in one table throws while the class is being set up, and then no language works. Keys must
    /// be in lower case and Japanese ones in hiragana, as Read converts the word before it looks
    /// anything up.
    /// </summary>
    public static readonly Spelling
        English = new("""
            the!=T@ a!=@ i!=ai you!=jU your!=jor are!=ar to!=tU too!=tU do!=dU he!=hI she!=SI we!=wI me!=mI be!=bI my!=mai by!=bai
            one!=w^n two!=tU was!=woz of!=ov what!=wot who!=hU have!=hAv here!=hir there!=TEr they!=TEi said!=sed pilot!=pail@t
            ziri!=zIrI home!=houm ice!=ais now!=nau how!=hau no!=nou go!=gou so!=sou goes!=gous were!=w3 put!=put won!=w^n through!=TrU
            enough!=in^f why!=wai try!=trai give!=giv love!=l^v door!=dor wind!=wind word!=w3d ready!=redi four!=for
            used!=jUsd tries!=trais yours!=jors friend!=frend
            only=ounlI over=ouv3 going=gouiN down=daun power=pau3 fly=flai sky=skai full=ful bullet=bulet where=wEr work=w3k weapon=wepon
            already=olredi eye=ai quiet=kwai@t any=enI earn=3n engine=endSin gauge=gEidS move=mUv alk=ok course=kors
            tion=S@n sion=S@n ould=ud old=ould ind=aind ye=je ge.=dS ce.=s ce=se ci=si ough=o augh=o aigh=Ei eigh=Ei igh=ai tch=tS dge=dS sch=sk ing=iN all=ol are.=Er ere.=ir ire.=ai3 ome.=^m
            ake.=Eik ate.=Eit ame.=Eim ade.=Eid ave.=Eiv ace.=Eis ice.=ais ane.=Ein ale.=Eil ine.=ain ike.=aik ile.=ail ime.=aim ide.=aid ive.=aiv
            ite.=ait ose.=ouz ole.=oul ope.=oup one.=oun oke.=ouk ote.=out ore.=or ure.=jur ted.=tid ded.=did ed.=d es.=s le.=@l e.= er=3 ir=3 ur=3 or=or ar=ar
            ee=I ea=I oo=U ou=au ow=ou oa=ou ai=Ei ay=Ei ey=Ei oi=oi oy=oi au=o aw=o ew=jU ie=I ue=U
            th=T sh=S ch=tS ph=f ck=k ng=N qu=kw wh=w kn=n wr=r gh=g
            a=A e=e i=i o=o u=^ y.=I y=i b=b c=k d=d f=f g=g h=h j=dS k=k l=l m=m n=n p=p q=k r=r s=s t=t v=v w=w x=ks z=z
            0=ziro 1=w^n 2=tU 3=TrI 4=for 5=faiv 6=siks 7=sev@n 8=Eit 9=nain
            """),
        German = new("""
            und!=unt ich!=ix du!=dU sie!=zI die!=dI das!=das der!=dEr pilot!=pIlot ziri!=zIrI
            tsch=tS sch=S ieh=I eih=ai äu=oi eu=oi ei=ai ie=I au=au ah=a eh=E ih=I oh=o uh=U äh=e öh=O üh=Y aa=a ee=E oo=o
            ch=x ck=k ng=N nk=Nk ph=f pf=pf qu=kv th=t dt=t .sp=Sp .st=St sp=sp st=st ss=s tz=ts er.=@ en.=@n el.=@l e.=@ ig.=ix b.=p d.=t g.=k s.=s
            a=a ä=e b=b c=k d=d e=e f=f g=g h=h i=i j=j k=k l=l m=m n=n o=o ö=O p=p q=k r=r s=z ß=s t=t u=u ü=Y v=f w=v x=ks y=Y z=ts
            0=nul 1=ains 2=tsvai 3=drai 4=fIr 5=fYnf 6=zeks 7=zIb@n 8=axt 9=noin
            """),
        Japanese = new("""
            あ=a い=I う=u え=e お=o か=ka き=kI く=ku け=ke こ=ko が=ga ぎ=gI ぐ=gu げ=ge ご=go さ=sa し=SI す=su せ=se そ=so
            ざ=za じ=dSI ず=zu ぜ=ze ぞ=zo た=ta ち=tSI つ=tsu て=te と=to だ=da ぢ=dSI づ=zu で=de ど=do な=na に=nI ぬ=nu ね=ne の=no
            は=ha ひ=hI ふ=fu へ=he ほ=ho ば=ba び=bI ぶ=bu べ=be ぼ=bo ぱ=pa ぴ=pI ぷ=pu ぺ=pe ぽ=po ま=ma み=mI む=mu め=me も=mo
            や=ja ゆ=ju よ=jo ら=la り=lI る=lu れ=le ろ=lo わ=wa を=o ん=N っ=- ー=@ ゃ=a ゅ=u ょ=o ぁ=a ぃ=I ぅ=u ぇ=e ぉ=o ゔ=vu
            です=des ます=mas しゃ=Sa しゅ=Su しょ=So じゃ=dSa じゅ=dSu じょ=dSo ちゃ=tSa ちゅ=tSu ちょ=tSo きょ=kjo きゅ=kju りょ=ljo
            """);

    /// <summary>What a Japanese character without a sound of its own may stand for.</summary>
    static readonly string[] readings =
        ["seI", "ko", "kaI", "teN", "ka", "mI", "SIN", "tokI", "tSI", "so", "haN", "jo", "Ije", "leN", "kI", "suI"];

    readonly Dictionary<string, string> rules;

    /// <summary>
    /// A rule may have nothing after the "=": "e.=" gives an empty sound, which makes the last "e"
    /// of an English word silent.
    /// </summary>
    Spelling(string table) => rules = table
        .Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries)
        .Select(rule => rule.Split('=', 2))
        .ToDictionary(rule => rule[0], rule => rule[1]);

    /// <summary>
    /// For "takes", "t" gives "t", "ake" counts as an ending and gives "Eik", and "s" is left over:
    /// "tEiks". An empty word gives an empty string.
    /// </summary>
    public string Read(string word)
    {
        word = string.Concat(word.ToLowerInvariant().Select(ToHiragana));
        // Comes first so that common words escape the general rules: "one" is "w^n", while the
        // same letters at the end of "gone" give "oun".
        if (rules.TryGetValue(word + "!", out string? whole)) return whole;
        string signs = "";
        for (int i = 0; i < word.Length;)
        {
            // The check below compares signs, not letters, and drops only a sound of a single
            // sign: "will" becomes "wil", and おお becomes one "o". The test for empty signs keeps
            // signs[^1] from failing at the start.
            var (length, sound) = Match(word, i);
            // a doubled consonant is spoken once
            signs += signs != "" && sound.Length == 1 && sound[0] == signs[^1] ? "" : sound;
            // Match returns at least 1, even if no rule fits, so the loop comes to an end.
            i += length;
        }
        return signs;
    }

    (int length, string sound) Match(string word, int at)
    {
        // The upper bound also keeps Substring inside the word near its end.
        for (int length = Math.Min(Longest, word.Length - at); length > 0; length--)
        {
            string part = word.Substring(at, length);
            // "takes" and "saved" end as "take" and "save" do
            bool isEnd = at + length == word.Length || length > 2 && at + length == word.Length - 1 && word[^1] is 's' or 'd';
            // An ending needs something before it. Without "at > 0" the lone word "e" would match
            // "e." and be silent.
            if (at > 0 && isEnd && rules.TryGetValue(part + ".", out string? end)) return (length, end);
            // German "sp" is "Sp" at the start of "spiel" but "sp" inside "wespe", so this has to
            // be asked before the plain rule.
            if (at == 0 && rules.TryGetValue("." + part, out string? start)) return (length, start);
            if (rules.TryGetValue(part, out string? sound)) return (length, sound);
        }
        // Without a rule one character is used up. A Chinese character gets a reading by its code,
        // so the same one sounds the same each time: 一 is 19968, which leaves 0 and gives "seI".
        // Adding or removing a reading shifts this choice for the others. Anything else, such as a
        // comma, is silent.
        return (1, word[at] >= '一' && word[at] <= '鿿' ? readings[word[at] % readings.Length] : "");
    }

    /// <summary>
    /// Both Japanese alphabets have the same order in Unicode, so a fixed distance turns カ into か
    /// and one set of rules serves both. The long mark ー lies outside the range and has its own
    /// rule.
    /// </summary>
    static char ToHiragana(char sign) => sign is >= 'ァ' and <= 'ヴ' ? (char)(sign - 'ァ' + 'ぁ') : sign;
}
