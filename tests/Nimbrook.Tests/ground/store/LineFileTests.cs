/*
 * Checks the reading and writing of files by lines, with and without a cipher. The same key and
 * vector must be given to writer and reader, and a bad key is refused when the Crypter is made.
 */
using System.Security.Cryptography;
using Xunit;

namespace Nimbrook.Tests;

public class LineFileTests
{
    const string Key = "000102030405060708090a0b0c0d0e0f";
    static readonly byte[] vector = new byte[16];

    [Fact]
    public void Enciphered_lines_come_back_as_they_were()
    {
        using var folder = new TemporaryFolder();
        // The hard cases: an empty line, a line break inside a line, letters beyond ASCII and a
        // long text.
        string[] lines = ["Brook", "", "käse\nund brot", new('x', 5000)];
        var writer = new EncryptedLocalWriter(folder["notes"], Key, vector);
        foreach (string line in lines) writer.WriteLine(line);
        Assert.Equal(lines, ReadAll());                 // while it is still being written
        writer.Close();
        // Each text takes one line of the file, even the one with a break in it, and an empty text
        // stays an empty line.
        Assert.Equal((4, ""), (File.ReadAllLines(folder["notes"]).Length, File.ReadAllLines(folder["notes"])[1]));

        File.WriteAllText(folder["notes"], "iQ/nHEhQY+AmfFBvy0hrLg==\n");      // made by another program
        Assert.Equal(["Brook"], ReadAll());

        List<string> ReadAll()
        {
            var reader = new EncryptedLocalReader(folder["notes"], Key, vector);
            var read = new List<string>();
            while (reader.ReadLine() is { } line) read.Add(line);
            reader.Close();
            return read;
        }
    }

    [Fact]
    public void A_file_that_is_not_there_is_an_empty_one()
    {
        using var folder = new TemporaryFolder();
        var reader = new LocalFileReader(folder["notes"]);
        Assert.Equal((null, null), (reader.ReadLine(), reader.ReadToEnd()));
        reader.Close();
        // Reading gives null, but opening the reader has created the file.
        Assert.True(File.Exists(folder["notes"]));
    }

    /// <summary>
    /// The first two are no hexadecimal bytes, one for its letter and one for its odd length. "00"
    /// is readable but, at one byte, too short for a key.
    /// </summary>
    [Theory]
    [InlineData("0g", typeof(FormatException))]
    [InlineData("000", typeof(FormatException))]
    [InlineData("00", typeof(CryptographicException))]
    public void A_bad_key_is_refused(string key, Type refusal) => Assert.Throws(refusal, () => new Crypter(key, vector));
}
