/*
 * Stores the fog map as width, height and one flat list of fog group names, column after column.
 * Read checks the sizes against the list before CreateFogMapFromIDList cuts it into columns again.
 */
namespace Nimbrook;

public sealed partial class SaveData_FogMap : IBinarySerialization
{
    /// <summary>
    /// The first column sets the height for all: shorter ones are filled with NONE, longer ones cut
    /// off. No map, no columns or a null first column gives 0.
    /// </summary>
    int Rows => m_fogGroupIDMap is [{ } first, ..] ? first.Length : 0;

    public void Write(QmBinaryWriter w)
    {
        w.Write(1);
        w.Write(m_fogGroupIDMap?.Length ?? 0);
        w.Write(Rows);
        w.Write(GetStringListOfFogMapIDs());
    }

    public void Read(QmBinaryReader r)
    {
        if (r.Read<int>() < 1) return;

        r.Read(out int width);
        r.Read(out int height);
        var fogIDs = r.ReadList<string>();
        // Three columns of 4 rows need at least 12 names. The product is taken as long so that it
        // cannot overflow, and width is checked alone because a height of 0 would let any width
        // pass.
        if (width < 0 || height < 0 || width > fogIDs.Count || (long)width * height > fogIDs.Count) throw new InvalidDataException($"{width} columns of {height} rows with {fogIDs.Count} cells");

        CreateFogMapFromIDList(fogIDs, width, height);
    }

    /// <summary>Column by column.</summary>
    public List<string> GetStringListOfFogMapIDs() =>
        [.. (m_fogGroupIDMap ?? []).SelectMany(column => Enumerable.Range(0, Rows).Select(y => (column?.ElementAtOrDefault(y) ?? FogGroupID.NONE).ToString()))];

    /// <summary>
    /// Column x starts at x * mapHeight: with 4 rows, column 2 takes names 8 to 11. GetRange throws
    /// if the list is too short.
    /// </summary>
    public void CreateFogMapFromIDList(List<string> fogIDs, int mapWidth, int mapHeight) =>
        m_fogGroupIDMap = [.. Enumerable.Range(0, mapWidth).Select(x => fogIDs.GetRange(x * mapHeight, mapHeight).Select(Globals.GetEnumValue<FogGroupID>).ToArray())];
}
