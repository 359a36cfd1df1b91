using System.Globalization;

namespace Nimbrook.Engine;

/// <summary>
/// The files of a store: the newest snapshot, the one before it, and the journals since that one. Only one thread uses it at a time.
/// Whatever moment the program is killed at, what is there adds up to the last whole transaction.
/// </summary>
sealed class StoreFolder : IDisposable
{
    const int bytesBetweenSnapshots = 8 << 20, bytesUntilNextTry = 1 << 20;

    readonly string folder;
    readonly List<string> spoiled = [];     // files that the next write puts aside
    readonly MemoryStream bytes = new();    // the entry that is being written
    FileStream? claim, journal;
    string journalPath;
    long journalLength;                     // of what is good in it
    long snapshotAt = bytesBetweenSnapshots;    // of the journal
    long? snapshotNumber;                   // the last transaction in the newest snapshot
    long previousNumber;                    // and in the one before: from there on journals are needed
    bool madeRoom;                          // since the last write that succeeded

    /// <summary>Waits for the disk with each write. Only who tests something else does without.</summary>
    public static bool SurvivesPowerCuts { get; set; } = true;

    public Dictionary<string, byte[]> State { get; } = [];
    public long Number { get; private set; }
    public bool WasDamaged { get; private set; }

    string Snapshot => Path.Combine(folder, "snapshot");
    string Previous => Path.Combine(folder, "snapshot.previous");

    public StoreFolder(string folder)
    {
        this.folder = folder;
        journalPath = JournalFrom(0);
        try
        {
            try { Claim(); }
            catch (Exception error) when (Disk.IsTrouble(error)) { }   // what is there can be read all the same
            if (Directory.Exists(folder)) Open();
        }
        catch (Exception error) when (Disk.IsTrouble(error))     // whoever went on without would lose what is in there
        {
            Dispose();
            throw new StoreRefused($"Home/NotOpened\n{error.Message}");
        }
        catch { Dispose(); throw; }
    }

    /// <summary>A text of the game, or what the system says.</summary>
    public static string Explain(Exception error) =>
        Disk.IsFull(error) ? "Home/DiskFull" : error is UnauthorizedAccessException ? "Home/Protected" : error.Message;

    public void Append(Dictionary<string, byte[]?> changes)
    {
        var entry = new StoreEntry(Number + 1, changes);
        try { Write(StoreFile.Bytes(entry, bytes)); }
        catch (IOException error) when (Disk.IsFull(error) && !madeRoom)
        {
            madeRoom = true;
            MakeRoom();
            Write(StoreFile.Bytes(entry, bytes));
        }
        madeRoom = false;
        Apply(entry);
        if (journalLength > snapshotAt) TakeSnapshot();
    }

    /// <summary>Where it cannot be made, the journals go on: they hold everything as well.</summary>
    public void TakeSnapshot()
    {
        string unfinished = Path.Combine(folder, "snapshot.new");
        try
        {
            MakeSnapshot(unfinished);
            snapshotAt = bytesBetweenSnapshots;
        }
        catch (Exception error) when (Disk.IsTrouble(error))
        {
            Log.Warn($"The saved games get no snapshot yet: {error.Message}");
            snapshotAt = journalLength + bytesUntilNextTry;
            try { File.Delete(unfinished); }    // the journal may need its room
            catch (Exception left) when (Disk.IsTrouble(left)) { }
        }
    }

    /// <summary>A new snapshot says in little room what the journals say in much. The backups go first, so that there is room for it.</summary>
    void MakeRoom()
    {
        DeleteBackups();
        TakeSnapshot();
        DeleteBackups();
    }

    /// <summary>All that the newest snapshot does without.</summary>
    void DeleteBackups()
    {
        if (snapshotNumber is not { } number) return;

        File.Delete(Previous);
        previousNumber = number;
        bool isNew = number == Number;                      // then no journal has more
        if (isNew) BeginJournal(JournalFrom(number), 0);
        foreach (var (_, path, last) in Journals())
            if (isNew || last <= number) File.Delete(path);
    }

    void MakeSnapshot(string unfinished)
    {
        PutSpoiledAside();
        using (var file = File.Create(unfinished))
        {
            file.Write(StoreFile.Header());
            file.Write(StoreFile.Bytes(new StoreEntry(Number, State.ToDictionary(static entry => entry.Key, static entry => (byte[]?)entry.Value)), bytes));
            file.Flush(SurvivesPowerCuts);
        }

        if (snapshotNumber is { } number)
        {
            File.Move(Snapshot, Previous, overwrite: true);
            previousNumber = number;
            snapshotNumber = null;
        }
        File.Move(unfinished, Snapshot, overwrite: true);
        snapshotNumber = Number;

        BeginJournal(JournalFrom(Number), 0);
        foreach (var (_, path, last) in Journals())
            if (last <= previousNumber) File.Delete(path);
    }

    /// <summary>Newest first, back to where the key was deleted.</summary>
    public IEnumerable<string> EarlierTexts(string key)
    {
        var snapshots = new[] { Snapshot, Previous }.Where(File.Exists).SelectMany(static path => StoreFile.Read(path).Entries);
        var journals = Journals().SelectMany(static journal => StoreFile.Read(journal.Path).Entries.Where(entry => entry.Number <= journal.Last))
            .Where(entry => entry.Changes.ContainsKey(key));
        foreach (var entry in snapshots.Concat(journals).OrderByDescending(static entry => entry.Number))
            if (entry.Changes.GetValueOrDefault(key) is not { } value) yield break;
            else if (StoredValue.Decode(value) is string text) yield return text;
    }

    public void Dispose()
    {
        journal?.Dispose();
        claim?.Dispose();
    }

    /// <summary>The system takes the claim back when the program ends, however it ends.</summary>
    void Claim()
    {
        if (claim != null) return;

        Directory.CreateDirectory(folder);
        try { claim = new FileStream(Path.Combine(folder, "lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None); }
        catch (IOException error) when ((error.HResult & 0xFFFF) is 11 or 32 or 35)   // what Linux, Windows and macOS say when somebody has it
        {
            throw new StoreRefused("Start/IsOpen");
        }
    }

    void Open()
    {
        if (OpenSnapshot(Snapshot))
        {
            snapshotNumber = Number;
            previousNumber = File.Exists(Previous) && StoreFile.Read(Previous).Entries is [var previous] ? previous.Number : Number;
        }
        else if (OpenSnapshot(Previous)) previousNumber = Number;

        foreach (var (before, path, last) in Journals())
        {
            var file = before <= Number ? StoreFile.Read(path) : StoreFile.Nothing;     // what it builds on is missing
            foreach (var entry in file.Entries)
                if (entry.Number > Number && entry.Number <= last) Apply(entry);

            if (file.IsDamaged && last == long.MaxValue) Log.Warn($"{path} is damaged. The game goes on with all that can be read; the file is kept for a while.");
            WasDamaged = file.LacksEnd;                                 // of the last one
            if (file.Entries.Count == 0 && (file.IsDamaged || file.GoodLength == 0)) spoiled.Add(path);
            if (file.IsDamaged) BeginJournal(JournalFrom(Number), 0);   // nothing in it is written over
            else if (file.GoodLength > 0) BeginJournal(path, file.GoodLength);
        }
    }

    bool OpenSnapshot(string path)
    {
        if (!File.Exists(path)) return false;
        if (StoreFile.Read(path).Entries is not [var all])
        {
            Log.Warn($"{path} is damaged and is put aside.");
            spoiled.Add(path);
            return false;
        }

        Apply(all);
        return true;
    }

    void Apply(StoreEntry entry)
    {
        foreach (var (key, value) in entry.Changes)
            if (value == null) State.Remove(key);
            else State[key] = value;
        Number = entry.Number;
    }

    /// <summary>Takes away what an interrupted write may have left behind the good part.</summary>
    void Write(ReadOnlySpan<byte> entry)
    {
        PutSpoiledAside();
        journal ??= new FileStream(journalPath, FileMode.OpenOrCreate, FileAccess.Write, FileShare.Read, bufferSize: 0);
        if (journal.Length != journalLength) journal.SetLength(journalLength);
        journal.Position = journalLength;
        if (journalLength == 0) journal.Write(StoreFile.Header());
        journal.Write(entry);
        journal.Flush(SurvivesPowerCuts);
        journalLength = journal.Position;
    }

    void PutSpoiledAside()
    {
        Claim();
        foreach (string path in spoiled) File.Move(path, path + ".damaged", overwrite: true);
        spoiled.Clear();
    }

    void BeginJournal(string path, long length)
    {
        journal?.Dispose();
        journal = null;
        journalPath = path;
        journalLength = length;
    }

    string JournalFrom(long before) => Path.Combine(folder, "journal." + before.ToString(CultureInfo.InvariantCulture));

    /// <summary>With the last transaction of each that counts: the next one may have been begun before a damage that hid what follows.</summary>
    List<(long Before, string Path, long Last)> Journals()
    {
        var numbers = Directory.GetFiles(folder, "journal.*").Select(NumberOf).Where(static number => number >= 0).Order().ToList();
        return [.. numbers.Select((before, i) => (before, JournalFrom(before), i + 1 < numbers.Count ? numbers[i + 1] : long.MaxValue))];
    }

    static long NumberOf(string journal) =>
        long.TryParse(Path.GetExtension(journal).AsSpan(1), NumberStyles.None, CultureInfo.InvariantCulture, out long number) ? number : -1;
}
