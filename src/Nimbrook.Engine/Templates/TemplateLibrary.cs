namespace Nimbrook.Engine;

/// <summary>All templates by address: those from files, and generated ones for addresses that are planned but not authored yet.</summary>
static class TemplateLibrary
{
    static readonly Dictionary<string, TemplateSource> sources = [];
    static readonly Dictionary<string, Template> templates = [];
    static readonly HashSet<string> missing = [];        // were asked for and have only a generated template
    static Task? readAhead;
    static bool isRead;

    public static IEnumerable<string> Authored { get { Read(); return sources.Keys.Where(address => !missing.Contains(address)).Order(StringComparer.Ordinal); } }

    public static Template? Find(string address)
    {
        if (templates.TryGetValue(address, out var known)) return known;
        if (Source(address) == null) return null;
        return templates[address] = new Template { Address = address, Name = address[(address.LastIndexOf('/') + 1)..] };
    }

    public static bool IsAuthored(string address)
    {
        Read();
        return sources.ContainsKey(address) && !missing.Contains(address);
    }

    /// <summary>Its text; for a planned address that nobody has written yet a generated one.</summary>
    public static TemplateSource? Source(string address)
    {
        Read();
        if (sources.TryGetValue(address, out var source)) return source;
        if (GeneratedTemplates.TextOf(address) is not { } text) return null;

        missing.Add(address);
        Report.AddMissingTemplate(address);
        return sources[address] = new("(generated)", 0, text);
    }

    /// <summary>Takes in files that were saved since. True when something changed; what is on the screen stays until it is made anew.</summary>
    public static bool Refresh()
    {
        if (!TemplateFiles.Read(sources)) return false;

        TemplateMistakes.Forget();
        missing.RemoveWhere(address => sources[address].File != "(generated)");
        foreach (var template in templates.Values) template.Forget();
        return true;
    }

    /// <summary>By a worker. Whoever asks for a template waits for it.</summary>
    public static void ReadAhead() => readAhead = Tasks.RunBeside(static () => TemplateFiles.Read(sources));

    static void Read()
    {
        if (isRead) return;

        isRead = true;
        if (readAhead != null) readAhead.Wait();
        else TemplateFiles.Read(sources);
    }
}
