/*
 * Checks both ways SoundReader.Open delivers samples: a small WAV file built here byte by byte,
 * and a long Ogg file compared with the same file decoded directly by VorbisSound.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class SoundReaderTests
{
    [Fact]
    public void Short_sounds_are_read_whole_and_again()
    {
        string file = Path.GetTempFileName();
        // Two channels at rate 4 with 16 bits make 4 bytes a frame, so 8 bytes of data are 2
        // frames or 0.5 seconds. The LIST chunk of 3 bytes has a fill byte behind it that must be
        // skipped too. Little-endian 0x4000 is 16384 / 32768 = 0.5, and 0x8000 is -1.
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

    [Fact]
    public void Music_is_decoded_beside_the_game()
    {
        string file = Directory.GetFiles(Path.Combine(SourceContent.Repository, "artifacts/content/sounds/BGM"), "*.ogg").Order().First();
        using var plain = new VorbisSound(file);
        using var music = SoundReader.Open(file);
        Assert.True(SpinWait.SpinUntil(() => music.IsReady, 5000));

        float[] expected = new float[plain.Rate * plain.Channels], heard = new float[expected.Length];
        foreach (float start in (float[])[0, 3, plain.Seconds - 0.25f, 0])     // in between it is heard to its end
        {
            plain.Seek(start);
            int length = 0;
            for (int count; length < expected.Length && (count = plain.Read(expected.AsSpan(length))) > 0;) length += count;

            music.Seek(start);
            int read = 0;
            // Read gives what is ready, perhaps nothing, so it is asked until the count matches.
            Assert.True(SpinWait.SpinUntil(() => (read += music.Read(heard.AsSpan(read))) == length, 5000));
            Assert.Equal(expected[..length], heard[..length]);
            if (length < expected.Length) Assert.True(SpinWait.SpinUntil(() => music.IsAtEnd, 5000));
        }

        // Counts this thread alone: reading must not allocate, whatever decoding does elsewhere.
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++) music.Read(heard.AsSpan(0, 1470));
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }
}
