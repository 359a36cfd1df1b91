using System.Collections.Concurrent;
using System.Text;
using Nimbrook.Engine;

namespace Nimbrook.Local;

/// <summary>Keeps what is counted on this computer, a line each. The file before the present one is kept too.</summary>
sealed class EventFile(string folder) : IDisposable
{
    const long LongestFile = 4 << 20;                       // bytes

    readonly string file = Path.Combine(folder, "events.tsv"), before = Path.Combine(folder, "events before.tsv");
    readonly BlockingCollection<string> waiting = [];
    Thread? writer;

    public void Add(string kind, string name, string value)
    {
        if (writer == null)
        {
            writer = new Thread(Write) { IsBackground = true, Name = "Events" };
            writer.Start();
        }
        waiting.Add($"{Time.Utc:yyyy-MM-dd HH:mm:ss}\t{Plain(kind)}\t{Plain(name)}\t{Plain(value)}\n");
    }

    static string Plain(string text) => text.Replace('\t', ' ').Replace('\n', ' ').Replace('\r', ' ');

    void Write()
    {
        foreach (string line in waiting.GetConsumingEnumerable())
            try
            {
                if (new FileInfo(file) is { Exists: true } old && old.Length + Encoding.UTF8.GetByteCount(line) > LongestFile) File.Move(file, before, overwrite: true);
                File.AppendAllText(file, line);
            }
            catch (Exception error) when (Disk.IsTrouble(error)) { }      // a full disk: nobody misses them
    }

    /// <summary>Returns when all of them are written.</summary>
    public void Dispose()
    {
        waiting.CompleteAdding();
        writer?.Join();
        waiting.Dispose();
    }
}
