/*
 * Puts JournalStore through damage, refusals and failures on real files in a temporary folder, and
 * checks what a newly opened store finds there. Most cases write pairs with SaveBoth, which sets
 * "a" and "b" to one number in one transaction, and read them with AssertBoth; a pair that
 * disagrees would show half a transaction. Leaving a using block closes the store, which must
 * happen before the folder can be opened again. Files are then cut, changed or blocked by name:
 * journal.N for the changes, snapshot and its relatives for the whole state.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public sealed class JournalStoreTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test case, so no case sees the files of another.
    /// </summary>
    readonly TemporaryFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void Everything_comes_back_with_its_type()
    {
        // 19,890 chars with letters outside ASCII and surrogate pairs, so a long text must survive
        // its encoding, too.
        string camp = string.Concat(Enumerable.Range(0, 3000).Select(n => $"é{n}😀"));
        using (var store = Open())
        {
            store.Set("int", -5);
            store.Set("float", 0.1f);
            store.Set("text", "");
            store.Set("camp", () => camp);
            store.Set("gone", 1);
            store.Delete("gone");
        }
        using (var store = Open())
        {
            Assert.Equal((-5, 0.1f, "", camp), (store.GetInt("int", 0), store.GetFloat("float", 0), store.GetText("text", "?"), store.GetText("camp", "?")));
            Assert.False(store.Has("gone"));
            // A value of another type counts as missing and gives the fallback; nothing is
            // converted.
            Assert.Equal((7, "?"), (store.GetInt("text", 7), store.GetText("int", "?")));
        }
    }

    [Fact]
    public void A_journal_cut_at_any_byte_opens_with_the_transactions_before()
    {
        const int transactions = 6;
        // Journal length after each transaction. A cut at some length must keep as many
        // transactions as have their end at or before it: one byte short of the third end leaves
        // two.
        var ends = new List<long>();
        string journal = folder["journal.0"];
        using (var store = Open())
            for (int number = 1; number <= transactions; number++)
            {
                SaveBoth(store, number);
                ends.Add(new FileInfo(journal).Length);
            }

        byte[] whole = File.ReadAllBytes(journal);
        for (int length = 0; length <= whole.Length; length++)
        {
            File.WriteAllBytes(journal, whole[..length]);
            int expected = ends.Count(end => end <= length);
            using (var store = Open())
            {
                AssertBoth(store, expected);
                SaveBoth(store, 99);   // what follows is not hidden behind the half entry
            }
            using (var store = Open()) AssertBoth(store, 99);
            // Delete does nothing if there is no such file. The next length must begin with the
            // journal alone.
            File.Delete(journal + ".damaged");
        }
    }

    /// <summary>Later changes say what the spoilt one said, too. Only the last one leaves a gap, and that is told.</summary>
    [Fact]
    public void A_wrong_byte_costs_one_change_and_nothing_is_written_over()
    {
        string journal = folder["journal.0"];
        // Ends up as the journal's length before the sixth save, which is where the last entry
        // begins.
        long last = 0;
        using (var store = Open())
            for (int number = 1; number <= 6; number++)
            {
                last = File.Exists(journal) ? new FileInfo(journal).Length : 0;
                SaveBoth(store, number);
            }
        byte[] whole = File.ReadAllBytes(journal);

        // Every eleventh byte before the last entry, header included, and then the very last byte
        // of the file.
        foreach (int at in Enumerable.Range(0, (int)last).Where(static at => at % 11 == 0).Append(whole.Length - 1))
        {
            byte[] damaged = [.. whole];
            damaged[at] ^= 1;
            File.WriteAllBytes(journal, damaged);
            using (var store = Open())
            {
                // Each save sets both keys, so a lost earlier entry is covered by the sixth. Only
                // when the sixth itself is spoilt does the store fall back to 5 and report damage.
                AssertBoth(store, at < last ? 6 : 5);
                Assert.Equal(at >= last, store.WasDamaged);
                SaveBoth(store, 98, keepBefore: at % 2 == 0);
                SaveBoth(store, 99);
            }
            using (var store = Open())
            {
                AssertBoth(store, 99);
                Assert.False(store.WasDamaged);             // it is told once
            }
            // After two openings and further saves some file must still hold the damaged bytes
            // unchanged.
            Assert.Contains(Directory.GetFiles(folder.Path), file => File.ReadAllBytes(file).AsSpan().SequenceEqual(damaged));
            foreach (string file in Directory.GetFiles(folder.Path)) File.Delete(file);
        }
    }

    /// <summary>Older games went on from a damage with what was before it.</summary>
    [Fact]
    public void What_was_given_up_once_does_not_come_back()
    {
        using (var store = Open())
            for (int number = 1; number <= 4; number++) SaveBoth(store, number);
        byte[] bytes = File.ReadAllBytes(folder["journal.0"]);
        bytes[^(bytes.Length / 3)] ^= 1;                    // in the third
        File.WriteAllBytes(folder["journal.0"], bytes);
        // This entry takes the number 3 again in a later journal, as if the third change had been
        // given up. The fourth in journal.0 is still readable, yet it must not win over the 9.
        var next = new StoreEntry(3, new() { ["a"] = StoredValue.Encode(9), ["b"] = StoredValue.Encode("9") });
        File.WriteAllBytes(folder["journal.2"], [.. StoreFile.Header(), .. StoreFile.Bytes(next, new MemoryStream())]);
        using (var store = Open()) AssertBoth(store, 9);
    }

    /// <summary>It would fill the whole memory before anybody sees that it is none.</summary>
    [Theory]
    [InlineData(800_000_000)]
    [InlineData(-1)]
    public void No_text_says_how_much_memory_it_takes(int length)
    {
        byte[] text = StoredValue.Encode(new string('a', 5000));
        // The length stands behind the first byte. It now claims far more than the 5000 letters
        // that follow, or less than nothing.
        BitConverter.TryWriteBytes(text.AsSpan(1), length);
        // Taken after encoding, so only what Decode allocates on this thread counts.
        long before = GC.GetAllocatedBytesForCurrentThread();
        Assert.Equal("?", StoredValue.Decode(text));
        Assert.True(GC.GetAllocatedBytesForCurrentThread() - before < 1_000_000);
    }

    [Fact]
    public void A_file_that_cannot_be_read_is_no_new_game()
    {
        using (var store = Open()) SaveBoth(store, 1);
        // The open handle shares the file with nobody. Opening must throw and not start empty, and
        // it must let go of the folder again, or the next Open would fail.
        using (new FileStream(folder["journal.0"], FileMode.Open, FileAccess.ReadWrite, FileShare.None)) Assert.Throws<StoreRefused>(Open);
        using (var store = Open()) AssertBoth(store, 1);
    }

    [Theory]
    [InlineData("snapshot")]
    [InlineData("snapshot.previous")]
    [InlineData("snapshot.new")]
    public void A_spoilt_snapshot_costs_nothing(string name)
    {
        using (var store = Open())
            for (int number = 1; number <= 9; number++) SaveBoth(store, number, keepBefore: number % 3 == 0);

        // Not each of these names need exist after the nine saves; a missing one becomes 50 bytes
        // of rubbish.
        byte[] bytes = File.Exists(folder[name]) ? File.ReadAllBytes(folder[name]) : new byte[50];
        bytes[^10] ^= 1;
        File.WriteAllBytes(folder[name], bytes);
        // One store per save, so each opening must find the save before it. The backups at 12, 16
        // and 20 also make the store deal with the spoilt file while it works.
        for (int number = 9; number <= 20; number++)
            using (var store = Open())
            {
                AssertBoth(store, number);
                SaveBoth(store, number + 1, keepBefore: number % 4 == 0);
            }
    }

    [Fact]
    public async Task Without_room_for_a_snapshot_the_journal_goes_on()
    {
        string inTheWay = folder["snapshot.new"];
        // A folder that is not empty cannot be replaced by a file, so no snapshot can be written
        // under this name.
        Directory.CreateDirectory(Path.Combine(inTheWay, "something"));
        using (var store = new JournalStore(folder.Path))
        {
            SaveBoth(store, 1);
            SaveBoth(store, 2, keepBefore: true);
            await store.Flush();
            Assert.Null(store.Trouble);
            long length = new FileInfo(folder["journal.0"]).Length;
            // Time for the store's own writer to try again, if it did so without being asked.
            await Task.Delay(300, TestContext.Current.CancellationToken);
            Assert.Equal(length, new FileInfo(folder["journal.0"]).Length);     // nothing is written again and again
            Assert.Equal(["1"], store.EarlierTexts("b"));

            Directory.Delete(inTheWay, recursive: true);
            SaveBoth(store, 3, keepBefore: true);
        }
        Assert.True(File.Exists(folder["snapshot"]));
        using (var store = Open()) AssertBoth(store, 3);
    }

    [Fact]
    public void On_a_full_disk_the_backups_make_room()
    {
        const string Full = "/dev/full";
        Assert.SkipUnless(File.Exists(Full), "Only Linux has a disk that is always full.");
        using (var store = Open())
        {
            foreach (int number in new[] { 1, 2, 3 }) SaveBoth(store, number, keepBefore: true);
            // The three saves before each asked for a backup, so the fourth goes to journal.3.
            // Through this link each write to it fails for want of space.
            File.CreateSymbolicLink(folder["journal.3"], Full);
            SaveBoth(store, 4, keepBefore: true);
            Assert.Null(store.Trouble);
            // The older journals are gone to make room. As journal.3 can hold nothing, the 4 read
            // below must come from the snapshot.
            Assert.Equal(["journal.3", "lock", "snapshot"], Directory.GetFiles(folder.Path).Select(Path.GetFileName).Order());
        }
        using (var store = Open()) AssertBoth(store, 4);
    }

    [Fact]
    public void A_text_that_cannot_be_made_leaves_the_whole_save_as_it_was()
    {
        using var store = Open();
        SaveBoth(store, 1);
        // Unlike an exception in the body, one from a text's maker does not reach the caller. The
        // change to "a" in the same transaction is dropped with it.
        store.Transaction(() =>
        {
            store.Set("a", 2);
            store.Set("b", static string () => throw new InvalidOperationException("a broken record"));
        });
        AssertBoth(store, 1);
        SaveBoth(store, 3);
        AssertBoth(store, 3);
    }

    /// <summary>Also what memory holds beside it, and also when the failure is caught within another transaction.</summary>
    [Fact]
    public void A_transaction_that_throws_leaves_everything_as_it_was()
    {
        int owned = 0;
        using (var store = Open())
        {
            SaveBoth(store, 1);
            Assert.Throws<InvalidOperationException>(() => store.Transaction(Fail));
            AssertBoth(store, 1);
            store.Transaction(() =>
            {
                SaveBoth(store, 2);
                Own(5);
                // Only the inner transaction is taken back. The outer one goes on with 2 and its
                // owned count of 5, and is kept.
                Assert.Throws<InvalidOperationException>(() => store.Transaction(Fail));
                AssertBoth(store, 2);
            });
            Assert.Equal((5, false), (owned, store.Has("new")));

            void Own(int count)
            {
                int before = owned;
                owned = count;
                // Undo steps must run last first. Fail goes from 5 to 6 to 7: taking back 7 gives
                // 6, then 5. The other way round it would end at 6.
                store.OnTakenBack(() => owned = before);
            }

            void Fail()
            {
                SaveBoth(store, 7);
                store.Set("new", 7);
                store.Delete("a");
                Own(6);
                Own(7);
                throw new InvalidOperationException();
            }
        }
        using (var store = Open())
        {
            AssertBoth(store, 2);
            Assert.False(store.Has("new"));
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]     // then the writer may still be at it
    public void Earlier_texts_are_in_the_backups(bool ownThread)
    {
        using var store = new JournalStore(folder.Path, ownThread);
        foreach (int number in new[] { 1, 2, 3, 4 }) SaveBoth(store, number, keepBefore: true);
        // Newest first. Each save keeps the state before it, so the fourth kept 3 and the third
        // kept 2; the 1 is no longer offered.
        Assert.Equal(["3", "2"], store.EarlierTexts("b"));
    }

    [Fact]
    public void Only_one_program_has_a_folder()
    {
        using var first = Open();
        Assert.Throws<StoreRefused>(Open);
    }

    [Fact]
    public void Files_of_a_newer_version_are_left_alone()
    {
        using (var store = Open()) SaveBoth(store, 1);
        string journal = folder["journal.0"];
        // A header alone is enough to be refused, and the file must stay byte for byte as it was.
        byte[] newer = StoreFile.Header(version: 2);
        File.WriteAllBytes(journal, newer);
        Assert.Throws<StoreRefused>(Open);
        Assert.Equal(newer, File.ReadAllBytes(journal));
    }

    [Fact]
    public async Task When_the_disk_refuses_the_game_goes_on_and_saves_later()
    {
        string inTheWay = folder["save"];
        // A file stands where the folder should be, so the store cannot write at all. Memory still
        // answers, Flush passes the error on, and a later Flush writes what was held back.
        File.WriteAllText(inTheWay, "no folder");
        using (var store = new JournalStore(inTheWay))
        {
            SaveBoth(store, 1);
            await Assert.ThrowsAnyAsync<IOException>(store.Flush);
            Assert.NotNull(store.Trouble);
            AssertBoth(store, 1);

            File.Delete(inTheWay);
            await store.Flush();
            Assert.Null(store.Trouble);
        }
        using (var store = new JournalStore(inTheWay)) AssertBoth(store, 1);
    }

    /// <summary>
    /// Without its own thread the store has written a save when the call returns, which the tests
    /// that measure or cut the journal right afterwards rely on.
    /// </summary>
    JournalStore Open() => new(folder.Path, ownThread: false);

    /// <summary>
    /// "b" is given as a function, so the pair covers both a plain value and a text made later.
    /// </summary>
    static void SaveBoth(JournalStore store, int number, bool keepBefore = false)
    {
        store.Transaction(() =>
        {
            store.Set("a", number);
            store.Set("b", () => number.ToString());
        }, keepBefore);
    }

    /// <summary>
    /// The fallbacks are 0 and "0", so an expected 0 stands for an empty store.
    /// </summary>
    static void AssertBoth(JournalStore store, int number) => Assert.Equal((number, number.ToString()), (store.GetInt("a", 0), store.GetText("b", "0")));
}
