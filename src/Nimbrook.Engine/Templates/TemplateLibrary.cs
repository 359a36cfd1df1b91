namespace Nimbrook.Engine;

/// <summary>All templates by address.</summary>
static class TemplateLibrary
{
    static readonly Dictionary<string, TemplateSource> sources = [];
    static readonly Dictionary<string, Template> templates = [];
    static Task? readAhead;
    static bool isRead;

    public static IEnumerable<string> Authored { get { Read(); return sources.Keys.Order(StringComparer.Ordinal); } }

    public static Template? Find(string address)
    {
        if (templates.TryGetValue(address, out var known)) return known;
        if (Source(address) == null) return null;
        return templates[address] = new Template { Address = address, Name = address[(address.LastIndexOf('/') + 1)..] };
    }

    public static bool IsAuthored(string address)
    {
        Read();
        return sources.ContainsKey(address);
    }

    public static TemplateSource? Source(string address)
    {
        Read();
        return sources.GetValueOrDefault(address);
    }

    /// <summary>Takes in files that were saved since. True when something changed; what is on the screen stays until it is made anew.</summary>
    public static bool Refresh()
    {
        if (!TemplateFiles.Read(sources)) return false;

        TemplateMistakes.Forget();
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
