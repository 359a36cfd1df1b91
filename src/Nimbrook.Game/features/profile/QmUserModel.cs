namespace Nimbrook;

/// <summary>Somebody in short: what he calls himself and his camp, and how far he has come.</summary>
public class QmUserModel
{
    public string Id = "", Tag = "", Name = "", HalvixId = "", ProfilePicUrl = "", BestLevelId = "";
    public int Sex;                                     // 0 unknown, 1 male, 2 female
    public int DragonPower, DragonsDiscovered, Score, StarCount;
    public bool Disabled;

    /// <summary>A camp has the usual name until it gets its own.</summary>
    public string CampName { get => field == "" ? LanguageManager.GetText("UI/Main/GardenName") : field; set; } = "";

    public sealed class Player : QmUserModel;
}
