using Nimbrook.Engine;

namespace Nimbrook.Desktop;

/// <summary>Everything the program stores: save/, platform/, log/. A temporary one goes with the program.</summary>
sealed class DataFolder : IDisposable
{
    readonly bool isTemporary;
    readonly StreamWriter log;

    public DataFolder(string? asked, bool isTemporary)
    {
        this.isTemporary = isTemporary && asked == null;
        // On Linux this is $XDG_DATA_HOME, else ~/.local/share.
        Path = asked ?? (isTemporary
            ? Directory.CreateTempSubdirectory("nimbrook-").FullName
            : System.IO.Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "nimbrook"));

        string folder = Directory.CreateDirectory(System.IO.Path.Combine(Path, "log")).FullName;
        string latest = System.IO.Path.Combine(folder, "latest.txt");
        if (File.Exists(latest)) File.Move(latest, System.IO.Path.Combine(folder, "before.txt"), overwrite: true);
        log = new StreamWriter(latest) { AutoFlush = true };
        Log.Written += Write;
    }

    public string Path { get; }
    public string Platform => System.IO.Path.Combine(Path, "platform");

    void Write(string text)
    {
        lock (log) log.WriteLine(text);
    }

    public void Dispose()
    {
        Log.Written -= Write;
        log.Dispose();
        if (isTemporary) Directory.Delete(Path, recursive: true);
    }
}
