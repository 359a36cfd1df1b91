/*
 * Builds one cinematic from a row of the table, finding each cell by its column title.
 */
namespace Nimbrook;

public partial record CinematicsData
{
    public const string kDataResourceFileName = "Cinematics";

    /// <summary>
    /// An empty Timing cell means Before. The values go in by position, so two neighbours of the
    /// same type could be swapped without an error from the compiler.
    /// </summary>
    public static CinematicsData LoadRow(ExcelRow row) => new(row["Cinematics ID"].String, row["Screen Takeover ID"].String,
        row["Timing"].HasValue ? row["Timing"].Enum<Timing>() : Timing.Before, row["ScreenPositionX"].Float, row["ScreenPositionY"].Float, row["Zoom"].Float,
        row["Target Name"].String, row["Level ID"].String, row["Transition Duration"].Float, row["Cinematic Duration"].Float, row["Custom Call"].String);
}
