using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class FileCacheTests
{
    [Fact]
    public void Files_that_were_wanted_lately_stay() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        App.DataFolder = folder.Path;
        File.WriteAllText(folder["precious"], "");
        var asked = new List<string>();
        Web.PlayFiles("pictures.invalid", path =>
        {
            asked.Add(path);
            return Task.FromResult(path == "/missing" ? null : new byte[int.Parse(path[2..])]);     // as many as its name says
        });
        var cache = new QuenbySdk.FileLRUCache(2);
        Assert.Equal("1001 1002 1001", Get("a1001", "b1002", "a1001"));
        Assert.Equal("none none none none", Get("e1000", "missing", "", "no address"));   // nothing goes for them
        Assert.Equal((true, true), (Has("a1001"), Has("b1002")));

        // The next start knows the order. What else stands in the index is left alone.
        File.AppendAllText(Path.Combine(folder.Path, "filecache", "filedirmeta"), $"@^@../precious^_^{folder["precious"]}@^@x");
        cache = new(2);
        Assert.Equal("1003", Get("c1003"));
        Assert.Equal((true, false, true, true), (Has("a1001"), Has("b1002"), Has("c1003"), File.Exists(folder["precious"])));

        // Half a file is none.
        string half = Directory.GetFiles(Path.Combine(folder.Path, "filecache")).First(static file => new FileInfo(file).Length == 1003);
        File.WriteAllBytes(half, new byte[10]);
        Assert.Equal("1003", Get("c1003"));
        Assert.Equal(["/a1001", "/b1002", "/e1000", "/missing", "/c1003", "/c1003"], asked);

        string Get(params string[] names)
        {
            var got = new List<string>();
            foreach (string name in names) cache.DownloadFile(Address(name), (_, data) => got.Add($"{data?.Length.ToString() ?? "none"}")).Wait();
            return string.Join(' ', got);
        }
        static bool Has(string name) => QuenbySdk.FileLRUCache.FileDownloaded(Address(name));
        static string Address(string name) => name == "" || name.Contains(' ') ? name : "http://pictures.invalid/" + name;
    });
}
