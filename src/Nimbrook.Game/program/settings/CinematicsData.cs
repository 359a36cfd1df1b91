namespace Nimbrook;

/// <summary>A camera sequence before or after a level: a row of the sheet "Cinematics".</summary>
public sealed partial record CinematicsData(string ID, string screenTakeoverId, CinematicsData.Timing CinematicsTiming, float ScreenPositionX, float ScreenPositionY, float Zoom,
    string TargetName, string LevelId, float TransitionDuration, float CinematicDuration, string CustomAnimationId)
{
    public enum Timing { Before, After }
}
