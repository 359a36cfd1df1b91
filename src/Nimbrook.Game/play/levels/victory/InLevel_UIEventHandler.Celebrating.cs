namespace Nimbrook;

// More joy after a victory.
public sealed partial class InLevel_UIEventHandler
{
    const int Fireworks = 3, KindsOfMysteryEggs = 3;

    /// <summary>The first over the middle of the land, the others all over the sky.</summary>
    public void PlayVezeFireworks() => Globals.Instance.PlayFireworksAt(Fireworks, Globals.Vec2(CameraManager.ScreenCenterWorldCoords));

    /// <summary>One more thing to take home: a mystery egg that costs nothing to open.</summary>
    public static async Task Ad_SaveBringHomeReward()
    {
        string egg = $"Mystery_Egg_{Globals.RandomInt(1, KindsOfMysteryEggs)}";
        if (MatchObjectDefinition.GetDefinition(egg) is not { } kind || await DrawnObject.Create_SaveData(kind) is not { } gift) return;

        gift.m_onTapCostPaid = true;
        SaveLoad.AddItemToSavedBringHomeRewards(gift, BringHomeFromType.Level);
    }
}
