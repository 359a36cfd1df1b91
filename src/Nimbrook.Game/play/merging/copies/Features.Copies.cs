/*
 * Hands the start of a day to VideoDupeController and offers a tool that creates a glass case with
 * Dreamflower_4 as its loot.
 */
namespace Nimbrook;

public static partial class Features
{
    static Feature Copies() => new()
    {
        BeginDay = static () => VideoDupeController.Instance.BeginDay(),
        Tools =
        [
            new("a glass case", static () =>
                DrawnObject.CreateAndSwoopAndSetCustomLootBundle("ProgressionDupe_Case_Video", Globals.Vec2(CameraManager.ScreenCenterWorldCoords), "Dreamflower_4").Forget()),
        ],
    };
}
