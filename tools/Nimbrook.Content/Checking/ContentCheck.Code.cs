/*
 * Finds names in the C# sources and the templates with regular expressions and reports those that
 * nothing stands behind. CheckCode reads the files, gathers the known sounds, texts, templates,
 * pictures and methods, and gives each kind of mention to Expect with a test for it. It ends with
 * CheckCalls, which compares the calls in the object tables with words in the code. The sources
 * are read as plain text, so a name is found only where it is written in a form that a pattern
 * knows.
 */
using System.Text.RegularExpressions;

namespace Nimbrook.Content;

partial class ContentCheck
{
    static readonly Regex slot = new(@"\b(?<name>SFX_\w+)");
    /// <summary>
    /// A quoted name in PlaySound must be followed by a comma or a bracket, so one that is put
    /// together with + is not taken for a whole name.
    /// </summary>
    static readonly Regex soundInCode = new(@"PlaySound\(""(?<name>\w+)""[,)]|""(?<name>SFX_\w+)""|AudioManager(?:\.Instance)?\.(?<name>SFX_\w+)");
    static readonly Regex textInCode = new(@"\b(?:GetText|GetEnglish)\(""(?<name>[^""]+)""[,)]");
    /// <summary>
    /// Finds a text key inside GetText(...) unless .With( follows the closing bracket. GetText("A")
    /// matches, GetText("A").With(3) does not, and in GetText(x ? "A" : "B") both keys are found.
    /// </summary>
    static readonly Regex textWithoutNumber = new(@"(?<=\bGetText\([^()]*)""(?<name>[^""]+)""(?=[^()]*\)(?!\.With\())");
    static readonly Regex variableInCode = new(@"\b(?:Int|Float|Storage|Find)\((?:CurrencyID\.\w+, )?""(?<name>[^""]+)""");
    /// <summary>
    /// Addresses with a brace inside or a + behind them are completed at run time and can't be
    /// looked up, so they are left out.
    /// </summary>
    static readonly Regex addressInCode = new(@"""(?<name>Prefabs/[^""{]+)""(?! \+)");
    static readonly Regex cheat = new(@"\bGive\(""(?<name>\w+)""");
    /// <summary>
    /// Only methods with these return types count as an answer to a tap.
    /// </summary>
    static readonly Regex method = new(@"\b(?:void|bool|int|Task(?:<\w+>)?|IEnumerator<Wait>) (?<name>\w+)\(");
    static readonly Regex word = new(@"\b(?<name>(?:CustomCall|Created|Destroyed|Award|Neighbor)\w*)\b");

    static readonly Regex templateAddress = new(@"^template (?:""(?<name>[^""]+)""|(?<name>\S+))");
    static readonly Regex addition = new(@"^into (?<name>\S+)");
    /// <summary>
    /// The word after the type is a picture only if a space or the end of the line follows. In "a:
    /// Image width=3" the = keeps width from being taken for one.
    /// </summary>
    static readonly Regex pictureInTemplate = new(@"^ +(?:""[^""]*""|[^\s""]+): (?:Sprite|Image|Button) (?<name>[^\s=&""/]+)(?=\s|$)|^ .*\spicture=(?<name>\S+)");
    static readonly Regex textInTemplate = new(@"^ .*\s@(?<name>[^\s""]+)");
    static readonly Regex tap = new(@"^ .*\stap=(?<name>\w+)");

    /// <summary>What the code and the templates name must exist, and what they call must be answered.</summary>
    void CheckCode()
    {
        List<TextLines> code = [.. TextLines.Of("src/Nimbrook.Game", "*.cs"), .. TextLines.Of("src/Nimbrook.Engine", "*.cs")];
        var templates = TextLines.Of("content/templates", "*.txt");
        var partsOfRigs = PictureBook.Rigs.SelectMany(rig => rig.Parts().Select(part => $"{rig.Name}.{part.Name}"));
        HashSet<string> texts = Names(English), sounds = Names(SoundFiles.Table),
            addresses = [.. Names("content/names/templates.tsv"), .. written],
            pictures = [.. new KnownNames(byName, written).Pictures, .. partsOfRigs];

        // In the AudioManager files a bare SFX_ name is enough, while elsewhere it must be quoted
        // or stand behind AudioManager.
        var slots = Mention.In(code.Where(file => file.Path.Contains("/AudioManager")), slot);
        // Recordings may be numbered, so SFX_X also passes when the table has only SFX_X_1.
        Expect(slots.Concat(Mention.In(code, soundInCode)), name => sounds.Contains(name) || sounds.Contains(name + "_1"), "there is no sound");
        var used = code.Where(file => !file.Path.Contains("/spare/")).ToList();
        Expect(Mention.In(used, textInCode), texts.Contains, "there is no text");
        // Texts that contain Plurals.Between need a number to choose their form, so naming one
        // without With is reported.
        HashSet<string> counted = [.. Tables.Read(English).Where(text => text["English"].Contains(Plurals.Between)).Select(text => text.First)];
        Expect(Mention.In(used, textWithoutNumber).Concat(Mention.In(templates, textInTemplate)), name => !counted.Contains(name), "only GetText(KEY).With(NUMBER) can say");
        Expect(Mention.In(code.Where(file => file.Path.EndsWith("/Globals.Tuning.cs")), variableInCode), Names("content/sheets/Globals.tsv").Contains, "there is no variable");
        Expect(Mention.In(code, addressInCode), addresses.Contains, "there is no template");
        Expect(Mention.In(templates, addition), name => written.Contains(name) || byName.ContainsKey(name), "there is no template");
        Expect(Mention.In(code, cheat), byName.ContainsKey, "there is no object");

        // The order of the cases matters: an empty picture without a template is caught first, so
        // the third case sees only pictures that are named. No picture but a template is as it
        // should be and gives null.
        foreach (var thing in objects)
            if ((thing[Things.Picture], written.Contains(thing.First)) switch
            {
                ("", false) => $"{thing.First} has neither a picture under \"{Things.Picture}\" nor a template in content/templates",
                (not "", true) => $"{thing.First} has a template, which says what it looks like: this picture is never seen",
                (var picture, false) when !pictures.Contains(picture) => $"nobody draws {picture}",
                _ => null,
            } is { } fault) Report(thing.Place(Things.Picture), fault);
        // A shadow uses the picture it belongs to: "x.shadow" is looked up as "x".
        Expect(Mention.In(templates, pictureInTemplate), name => pictures.Contains(name.Replace(".shadow", "")), "nobody draws");
        Expect(Mention.In(templates, textInTemplate), texts.Contains, "there is no text");
        var methods = Mention.In(code, method).Select(method => method.Name).ToHashSet();
        Expect(Mention.In(templates, tap), methods.Contains, "no class answers");

        CheckCalls([.. Mention.In(code, word).Select(word => word.Name)]);
    }

    /// <summary>Calls that objects make when they are tapped, created or destroyed. Those marked as later are only counted.</summary>
    void CheckCalls(HashSet<string> words)
    {
        // ToDictionary throws on a repeated key, so a call may be marked as later only once in the
        // table.
        var later = Tables.Read("content/names/calls.tsv").Where(call => call["later"] == "x").ToDictionary(call => call.First);
        string[] columns = [.. Tables.Read("content/names/columns.tsv").Where(column => column["type"].EndsWith(" call")).Select(column => column["column"]).Distinct()];
        // An empty cell makes no call. Others pass if their word occurs anywhere in the code or is
        // marked as later.
        foreach (var thing in objects)
            foreach (string column in columns.Where(column => thing[column] != "" && !words.Contains(thing[column]) && !later.ContainsKey(thing[column])))
                Report(thing.Place(column), $"no class answers {thing[column]}");

        // A mark that is no longer needed is printed and not reported as a fault.
        var answered = later.Values.Where(call => words.Contains(call.First)).ToList();
        foreach (var call in answered) Console.WriteLine($"{call.Place("later")}: {call.First} is answered now and needs no mark any more");
        if (later.Count > answered.Count) Console.WriteLine($"{later.Count - answered.Count} calls are answered later");
    }

    void Expect(IEnumerable<Mention> mentions, Func<string, bool> exists, string problem)
    {
        foreach (var mention in mentions.Where(mention => !exists(mention.Name))) Report(mention.Place, $"{problem} {mention.Name}");
    }

    HashSet<string> Names(string table) => [.. Tables.Read(table).Select(row => row.First)];
}
