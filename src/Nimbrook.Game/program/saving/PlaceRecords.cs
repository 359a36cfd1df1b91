using System.Runtime.CompilerServices;
using static System.Runtime.CompilerServices.MethodImplOptions;

namespace Nimbrook;

/// <summary>
/// The records of a place, filled again with every save: thousands of new ones would make the garbage collector stop the game.
/// There are two sets, for the writer may still read one while the other is filled.
/// What runs once for each thing and cell is compiled fully from the beginning, or the first fifty saves would take three times as long.
/// </summary>
public sealed class PlaceRecords
{
    static readonly PlaceRecords[] sets = [new(), new()];
    static PlaceRecords? open;

    readonly List<SaveData_DrawnObject> things = [], thingsOfPlace = [];
    readonly List<SaveData_Cell> cells = [], cellsOfPlace = [];
    int usedThings, usedCells;
    volatile bool isTaken;

    /// <summary>
    /// Called behind the curtain. Two collections move everything that has come with the place, and these records, to where the collector
    /// leaves them alone: otherwise it would do so at the first save, which the player feels in a large camp.
    /// </summary>
    internal static void Prepare(int things, int cells)
    {
        foreach (var set in sets)
        {
            while (set.things.Count < things) set.things.Add(new());
            while (set.cells.Count < cells) set.cells.Add(new());
        }
        App.SettleMemory();
    }

    /// <summary>Makes the copies of a place. When the writer has both sets, the records are new ones.</summary>
    internal static ISyncObject Copy(Func<SaveData_Level> place)
    {
        open = Array.Find(sets, static set => !set.isTaken);
        if (open == null) return place();

        var set = open;
        (set.isTaken, set.usedThings, set.usedCells) = (true, 0, 0);
        try { return new Copies(place(), set); }
        catch { set.isTaken = false; throw; }
        finally { open = null; }
    }

    /// <summary>Empty lists for them, only for the save that is being made.</summary>
    public static List<SaveData_DrawnObject> Things() => Emptied(open?.thingsOfPlace);
    public static List<SaveData_Cell> Cells() => Emptied(open?.cellsOfPlace);

    static List<T> Emptied<T>(List<T>? list)
    {
        list?.Clear();
        return list ?? [];
    }

    /// <summary>An empty record, only for the save that is being made.</summary>
    [MethodImpl(AggressiveOptimization)]
    public static SaveData_DrawnObject Thing()
    {
        if (open == null) return new();

        var record = Next(open.things, ref open.usedThings);
        record.Reset();
        return record;
    }

    /// <summary>Whoever asks sets every field.</summary>
    public static SaveData_Cell Cell() => open == null ? new() : Next(open.cells, ref open.usedCells);

    [MethodImpl(AggressiveOptimization)]
    static T Next<T>(List<T> records, ref int used) where T : new()
    {
        if (used == records.Count) records.Add(new());
        return records[used++];
    }

    /// <summary>Gives the records back when they have become text.</summary>
    sealed class Copies(SaveData_Level level, PlaceRecords set) : SaveRecord<SyncData_Level>
    {
        public override void Put(SyncWriter to)
        {
            try { level.Put(to); }
            finally { set.isTaken = false; }
        }

        public override void Import(QmSyncObject data) => level.Import(data);
    }
}
