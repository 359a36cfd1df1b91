/*
 * Connects the glass cases to the game's bonuses, points and start of day, and gives developers a
 * tool and a gallery entry that both make a sample case through MakeCase.
 */
namespace Nimbrook;

public static partial class Features
{
    static Feature Copies() => new()
    {
        BonusMade = static thing => QmProgressionDupeController.CreateCase(thing).Forget(),
        Scored = static points => VideoDupeController.Instance.CheckScoreCountToUnlock(points),
        BeginDay = static () => VideoDupeController.Instance.BeginDay(),
        Tools = [new("a glass case", static () => MakeCase().Forget())],
        Gallery = [new("UIPanel_ProgressionDupe", static () => UIManager.Show(new ModalDefinition_ProgressionDupe(MakeCase().Result!.Node.Get<ProgressionDupe>()!)))],
    };

    static Task<DrawnObject?> MakeCase() => DrawnObject.CreateAndSwoopAndSetCustomLootBundle("ProgressionDupe_Case_Video", Globals.Vec2(CameraManager.ScreenCenterWorldCoords), "Dreamflower_4");
}
