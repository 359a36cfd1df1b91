namespace Nimbrook;

/// <summary>A camera sequence before or after a level: a row of the sheet "Cinematics".</summary>
public sealed record CinematicsData(string ID, string screenTakeoverId, CinematicsData.Timing CinematicsTiming, float ScreenPositionX, float ScreenPositionY, float Zoom,
    string TargetName, string LevelId, float TransitionDuration, float CinematicDuration, string CustomAnimationId)
{
    public const string kDataResourceFileName = "Cinematics";

    public enum Timing { Before, After }

    public static CinematicsData LoadRow(ExcelRow row) => new(row["Cinematics ID"].String, row["Screen Takeover ID"].String,
        row["Timing"].HasValue ? row["Timing"].Enum<Timing>() : Timing.Before, row["ScreenPositionX"].Float, row["ScreenPositionY"].Float, row["Zoom"].Float,
        row["Target Name"].String, row["Level ID"].String, row["Transition Duration"].Float, row["Cinematic Duration"].Float, row["Custom Call"].String);
}
