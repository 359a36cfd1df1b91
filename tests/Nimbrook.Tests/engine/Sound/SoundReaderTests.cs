using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class SoundReaderTests
{
    [Fact]
    public void Short_sounds_are_read_whole_and_again()
    {
        string file = Path.GetTempFileName();
        File.WriteAllBytes(file,
        [
            .. "RIFF"u8, 52, 0, 0, 0, .. "WAVE"u8,
            .. "fmt "u8, 16, 0, 0, 0, 1, 0, 2, 0, 4, 0, 0, 0, 16, 0, 0, 0, 4, 0, 16, 0,
            .. "LIST"u8, 3, 0, 0, 0, 1, 2, 3, 0,
            .. "data"u8, 8, 0, 0, 0, 0, 0x40, 0, 0xC0, 0, 0, 0, 0x80,
        ]);
        using var sound = SoundReader.Open(file);
        Assert.Equal((2, 4, 0.5f), (sound.Channels, sound.Rate, sound.Seconds));

        var samples = new float[8];
        for (int times = 0; times < 2; times++)
        {
            Assert.Equal(4, sound.Read(samples));
            Assert.Equal([0.5f, -0.5f, 0, -1], samples[..4]);
            Assert.Equal(0, sound.Read(samples));
            sound.Seek(0);
        }
        File.Delete(file);
    }
}
