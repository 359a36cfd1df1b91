namespace Nimbrook;

static partial class SheetCells
{
    public static LootTableRef? Loot(this ExcelRow row, string header) => row.Cell(header) is { HasValue: true } cell ? new(cell.String) : null;
    public static CategoryID Category(this ExcelRow row, string header) => row.Cell(header) is { HasValue: true } cell ? cell.Enum<CategoryID>() : CategoryID.NONE;
}
