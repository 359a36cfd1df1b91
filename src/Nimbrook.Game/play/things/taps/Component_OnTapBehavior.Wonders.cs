using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

// A grown camp has dozens of a wonder, and each has something every day: a tap on one takes it from all its like.
public sealed partial class Component_OnTapBehavior
{
    /// <summary>It comes as all does that is taken at once: much of it merged, and beside its like.</summary>
    void TakeFromLikes()
    {
        if (!Game.InHomeCampArea || !m_owner.HasCategory(CategoryID.Wonders) || m_behavior is not { RechargesTaps: true, CreateOnTap: { } table }) return;

        var likes = DrawnObject.GetDefObject(m_owner.GetPrefabName!)!.FindAll(one => one != m_owner && one is { AvailableForGeneralUse: true, OnTapRequiresPayment: false, HasCustomLoot: false } && one.HasTapsAvailable());
        if (likes.Count == 0 || !OfferClaim.Run(() => GoodsShipManager.Instance.LetHop(() => Take(likes, table), m_owner.Position2D).Forget())) return;

        foreach (var one in likes)
        {
            Flasher.FlashWhite(one);
            GameActionHandler.RegisterAction(GameActionTypeID.Activate, one);
        }
    }

    Task Take(List<DrawnObject> likes, LootTable table)
    {
        var gifts = new List<string>();
        foreach (var one in likes)
        {
            one.ExecBeforeTap();
            OfferClaim.OnFailure(one.RefundTap);
            for (int left = m_behavior.CreationCount_Range.Random(); left > 0; left--)
                if (table.DropPrefab() is { } gift) gifts.Add(gift);
            gifts.AddRange(RollBonus());
        }
        foreach (string gift in gifts) CameOut?.Invoke(gift);
        GoodsShipManager.Instance.CollectToShip(RewardFromType.Default, gifts.ConvertAll(static gift => new ShipCollectData(gift, "", false)));
        return Task.CompletedTask;
    }
}
