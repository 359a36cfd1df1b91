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
            catch (Exception error) when (IsTrouble(error)) { }   // what is there can be read all the same
            if (Directory.Exists(folder)) Open();
        }
        catch (Exception error) when (IsTrouble(error))     // whoever went on without would lose what is in there
        {
            Dispose();
            throw new StoreRefused($"Home/NotOpened\n{error.Message}");
        }
        catch { Dispose(); throw; }
    }

    /// <summary>The disk says no; later it may say yes.</summary>
    public static bool IsTrouble(Exception error) => error is IOException or UnauthorizedAccessException;

    /// <summary>A text of the game, or what the system says.</summary>
    public static string Explain(Exception error) =>
        IsFull(error) ? "Home/DiskFull" : error is UnauthorizedAccessException ? "Home/Protected" : error.Message;

    /// <summary>Linux and macOS say 28, and for one user's share 122 and 69; Windows says 39 and 112.</summary>
    static bool IsFull(Exception error) => error is IOException && (error.HResult & 0xFFFF) is 28 or 39 or 69 or 112 or 122;

    public void Append(Dictionary<string, byte[]?> changes)
    {
        var entry = new StoreEntry(Number + 1, changes);
        try { Write(StoreFile.Bytes(entry, bytes)); }
        catch (IOException error) when (IsFull(error) && !madeRoom)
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
        catch (Exception error) when (IsTrouble(error))
        {
            Log.Warn($"The saved games get no snapshot yet: {error.Message}");
            snapshotAt = journalLength + bytesUntilNextTry;
            try { File.Delete(unfinished); }    // the journal may need its room
            catch (Exception left) when (IsTrouble(left)) { }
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
        var journals = Journals();
        for (int i = 0; i < journals.Count; i++)
            if (isNew || i + 1 < journals.Count && journals[i + 1].Before <= number) File.Delete(journals[i].Path);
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
        var journals = Journals();
        for (int i = 0; i + 1 < journals.Count && journals[i + 1].Before <= previousNumber; i++) File.Delete(journals[i].Path);
    }

    /// <summary>Newest first, back to where the key was deleted.</summary>
    public IEnumerable<string> EarlierTexts(string key)
    {
        var snapshots = new[] { Snapshot, Previous }.Where(File.Exists).SelectMany(static path => StoreFile.Read(path).Entries);
        var journals = Journals().SelectMany(static journal => StoreFile.Read(journal.Path).Entries).Where(entry => entry.Changes.ContainsKey(key));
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

        var journals = Journals();
        foreach (var (before, path) in journals)
        {
            var (entries, length, isDamaged) = before <= Number ? StoreFile.Read(path) : ([], 0, true);
            foreach (var entry in entries)
                if (entry.Number == Number + 1) Apply(entry);

            if (isDamaged && path == journals[^1].Path)
            {
                WasDamaged = true;
                Log.Warn($"{path} is damaged. The game goes on with what was saved before; the file is kept for a while.");
            }
            if (length == 0 || isDamaged && entries.Count == 0) spoiled.Add(path);   // it begins too late, or its beginning is gone
            if (isDamaged && length > 0) BeginJournal(JournalFrom(Number), 0);       // what lies behind the damage is not written over
            else if (length > 0) BeginJournal(path, length);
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

    List<(long Before, string Path)> Journals() =>
        [.. from path in Directory.GetFiles(folder, "journal.*")
            let before = long.TryParse(Path.GetExtension(path).AsSpan(1), NumberStyles.None, CultureInfo.InvariantCulture, out long number) ? number : -1
            where before >= 0
            orderby before
            select (before, path)];
}
