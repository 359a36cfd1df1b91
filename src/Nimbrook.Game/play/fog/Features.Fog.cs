namespace Nimbrook;

public static partial class Features
{
    static Feature Fog() => new()
    {
        PlaceReady = static () => Game.Instance.CheckToUnfogInHomeAreaOnEnterHome(),
        LeavePlace = static () => Game.Instance.ForgetPowerFlights(),
    };
}
