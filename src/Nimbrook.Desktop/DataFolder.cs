using System.Runtime;
using Nimbrook.Engine;

namespace Nimbrook.Desktop;

/// <summary>Everything the program stores: save/, platform/, log/, and which code it needed. A temporary one goes with the program.</summary>
sealed class DataFolder : IDisposable
{
    readonly bool isTemporary;
    StreamWriter? log;

    public DataFolder(string? asked, bool isTemporary, bool isForDevelopers)
    {
        this.isTemporary = isTemporary && asked == null;
        // What developers try never ends up in somebody's camp. On Linux this is $XDG_DATA_HOME, else ~/.local/share.
        Path = asked ?? (isTemporary
            ? Directory.CreateTempSubdirectory("nimbrook-").FullName
            : System.IO.Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), isForDevelopers ? "nimbrook-dev" : "nimbrook"));
    }

    public string Path { get; }
    public string Platform => System.IO.Path.Combine(Path, "platform");

    /// <summary>Only for the program that has the folder: the log of another one would be put away. Without a place for it the game runs all the same.</summary>
    public void BeginLog()
    {
        try
        {
            string folder = Directory.CreateDirectory(System.IO.Path.Combine(Path, "log")).FullName;
            string latest = System.IO.Path.Combine(folder, "latest.txt");
            if (File.Exists(latest)) File.Move(latest, System.IO.Path.Combine(folder, "before.txt"), overwrite: true);
            log = new StreamWriter(latest) { AutoFlush = true };
            Log.Written += Write;
        }
        catch (Exception error) when (Disk.IsTrouble(error)) { Log.Warn($"There will be no log: {error.Message}"); }
    }

    /// <summary>Has a worker prepare the code that the last run needed, in its order, and keeps what this one needs for the next.</summary>
    public void PrepareCode()
    {
        ProfileOptimization.SetProfileRoot(Path);
        ProfileOptimization.StartProfile("code");
    }

    void Write(string text)
    {
        try
        {
            lock (log!) log.WriteLine(text);
        }
        catch (Exception error) when (Disk.IsTrouble(error)) { }    // the console has it
    }

    public void Dispose()
    {
        Log.Written -= Write;
        try { log?.Dispose(); }
        catch (Exception error) when (Disk.IsTrouble(error)) { }
        if (isTemporary) Directory.Delete(Path, recursive: true);
    }
}
