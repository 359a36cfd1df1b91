namespace Nimbrook;

/// <summary>The bubble above Odda's barge in a neighbour's camp: what she wants there, and a way to help.</summary>
public sealed class DailyQuestShipClick : Component
{
    const float HeightOfBubble = 2.7f, SizeOfBubble = 1.2f;         // from its middle; of other bars

    public Component_Vexa_DrawnObjectIcon itemIcon = null!;

    internal static void ShowAbove(Node ship)
    {
        if (FirestoreSocialDataManager.WishOf(FirestoreSocialDataManager.VisitFirebaseId) is not { } wish) return;

        var bubble = Component_ProgressMeter.AddTo(ship, Consts.DailyQuestShipClick, HeightOfBubble, SizeOfBubble).Alive()?.ProgressBar.Alive()?.Get<DailyQuestShipClick>();
        bubble.Alive()?.itemIcon.Show(FirestoreSocialDataManager.ThingFor(wish)!.PrefabName);
    }

    protected override void OnFrame()
    {
        if (FirestoreSocialDataManager.WishOf(FirestoreSocialDataManager.VisitFirebaseId) == null) Node.IsOn = false;
    }

    public void Click_AirShip() => UIPanel_DailyQuest_Help.Show();
}

public sealed partial class Component_DailyQuest_Ship
{
    partial void ShowWishOfNeighbour() => DailyQuestShipClick.ShowAbove(Node);
}
