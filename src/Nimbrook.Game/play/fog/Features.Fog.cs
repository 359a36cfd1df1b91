namespace Nimbrook;

public static partial class Features
{
    static Feature Fog() => new()
    {
        Tables = [new("presents for new land", FogUnlockPackManager.Instance.InitConfig)],
        Records = [new("presents for new land", FogUnlockPackManager.Instance.InitRewardList)],
        PlaceReady = static () => Game.Instance.CheckToUnfogInHomeAreaOnEnterHome(),
        LeavePlace = static () => Game.Instance.ForgetPowerFlights(),
    };
}
