namespace Nimbrook;

public static partial class Features
{
    const float SecondsUntilPresents = 3;               // after the arrival

    static Feature Fog() => new()
    {
        Tables = [new("presents for new land", FogUnlockPackManager.Instance.InitConfig)],
        ReadMarks = FogUnlockPackManager.Instance.InitRewardList,
        Records = [new("presents for new land", FogUnlockPackManager.Instance.InitRewardList)],
        Buttons =
        [
            new("Icon_FogUnlockPack", HudRow.Left)
            {
                Shelf = Shelf.Today, Order = 60, Icon = "place_open", After = TutorStep.Tip_TapBubble, Tapped = FogUnlockPackManager.Show,
                Shows = static place => place.IsAHomeArea && FogUnlockPackManager.Instance.WantsButton,
                News = static () => FogUnlockPackManager.Instance.HasRewardsToReceive() ? HudButton.Mark : 0, Take = FogUnlockPackManager.Instance.TakeAll,
            },
        ],
        PlaceReady = static () =>
        {
            Game.Instance.CheckToUnfogInHomeAreaOnEnterHome();
            if (Game.InHomeCampArea)
                Globals.Instance.WaitThenDo(
                    SecondsUntilPresents,
                    static () => FogUnlockPackManager.Instance.GiveOnLand(CameraManager.MiddleOfCamp).Forget(),
                    abortIfSceneChanges: true);    // what had no room, or was left when the program ended
        },
        LeavePlace = static () => Game.Instance.ForgetPowerFlights(),
    };
}
