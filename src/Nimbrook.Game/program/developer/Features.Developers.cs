namespace Nimbrook;

public static partial class Features
{
    static Feature Developers() => new()
    {
        GameReady = static () => { if (DebugSetting.Instance != null) new Node(nameof(OperationHandleTest)) { OutlivesScenes = true }.Add<OperationHandleTest>(); },
        EveryFrame = static () =>
        {
            if (DebugSetting.Instance == null && App.HasAudience) return;       // nothing of it exists for players

            if (Input.WentDown(Key.Desk)) DeveloperPage.Open();
            if (Input.WentDown(Key.Console)) DeveloperConsole.Toggle();
        },
        Tools =
        [
            new("cheats", static () => UIManager.Instance.OpenUIPanel(UIPanel_MyDebug.Address, UILayer.Popup)),
            new("things of the Far Shore", static () => UIManager.Instance.OpenUIPanel(UIPanel_Discovery_Test.Address, UILayer.Popup)),
            new("data policy …", PrivacyTools.Open),
            new("pictures a second", Component_ShowTargetFPS.Toggle),
            new("camps …", StoredCamps.Open),
            new("loading time of places …", PerfTest_LoadScene.Open),
            new("a slow computer …", LowFramerateSimulator.Open),
            new("are pictures the same when painted anew?", SecondLook.Toggle),
            new("a picture without the interface", ScreenshotSetCapture.Begin),
            new("do saved records still read and write?", static () => QmSyncObject_TestBehaviour.Run()),
        ],
    };
}
