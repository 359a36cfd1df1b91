namespace Nimbrook;

// More joy after a victory.
public sealed partial class InLevel_UIEventHandler
{
    const int Fireworks = 3, KindsOfMysteryEggs = 3;

    /// <summary>The first over the middle of the land, the others all over the sky.</summary>
    public void PlayVezeFireworks() => Globals.Instance.PlayFireworksAt(Fireworks, Globals.Vec2(CameraManager.ScreenCenterWorldCoords));

    /// <summary>One more thing to take home: a mystery egg that costs nothing to open.</summary>
    public static void Ad_SaveBringHomeReward() => Rewards.Give([new($"Mystery_Egg_{Globals.RandomInt(1, KindsOfMysteryEggs)}", 1)], RewardFromType.BringHomeReward, RewardPlace.Home.InOrb);
}
