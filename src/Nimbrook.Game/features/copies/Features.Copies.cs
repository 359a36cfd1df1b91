namespace Nimbrook;

public static partial class Features
{
    static Feature Copies() => new()
    {
        BonusMade = static thing => QmProgressionDupeController.CreateCase(thing).Forget(),
        Scored = static points => VideoDupeController.Instance.CheckScoreCountToUnlock(points),
        BeginDay = static () => VideoDupeController.Instance.BeginDay(),
        Tools =
        [
            new("a glass case", static () =>
                DrawnObject.CreateAndSwoopAndSetCustomLootBundle("ProgressionDupe_Case_Video", Globals.Vec2(CameraManager.ScreenCenterWorldCoords), "Dreamflower_4").Forget()),
        ],
    };
}
