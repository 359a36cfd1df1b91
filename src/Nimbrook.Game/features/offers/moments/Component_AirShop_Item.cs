namespace Nimbrook;

/// <summary>A balloon that carries one more of what has just been merged, and sells it for gems.</summary>
public sealed class Component_AirShop_Item : Component
{
    public const string Balloon = "Prefabs/Item/AirBalloon_Diamond";
    const float SlowestSpeed = 0.5f, UsualSpeed = 0.8f, RoomInBasket = 0.62f;

    static DrawnObject? inTheSky;

    // Filled by the template.
    public Sprite itemRoot = null!;                     // in the basket
    public Label price = null!;

    string _cacheItem = "";

    /// <summary>One at a time. It rises where the merge was.</summary>
    public static void CreateAirShop(DrawnObject made, Vector2 place)
    {
        if (!Game.InAHomeArea || inTheSky || !QmProgressionDupeController.ShouldDupe(made, out bool isVideo) || isVideo || made.Definition!.GetDupeCostGems(inEvent: false) <= 0) return;
        if (!QmProgressionDupeController.LimitGemDupeCountOnceMerge()) return;

        Launch(made.Definition.PrefabName, place);
    }

    internal static void Launch(string itemName, Vector2 place)
    {
        if (DrawnObject.Make(Balloon) is not { } balloon) return;

        balloon.Node.Get<Component_AirShop_Item>()!.SetInfo(itemName, place);
        balloon.Initialize();
        inTheSky = balloon;
    }

    void SetInfo(string itemName, Vector2 place)
    {
        _cacheItem = itemName;
        itemRoot.ShowFitted(PrefabDB.PictureOf(itemName), RoomInBasket);
        price.Text = $"{UIPanel_AirBalloon_Diamond.PriceOf(MatchObjectDefinition.GetDefinition(itemName)?.GetDupeCostGems(inEvent: false) ?? 0)}";
        Node.Add<Component_WindCarried>().Init(Math.Max(SlowestSpeed, Game.Instance.CurrentLevel?.Data?.WindLootData?.GetSpeed() ?? UsualSpeed));
        Node.Get<DrawnObject>()!.SetRootPosition(place);
        QmAnalyticsHelper.TrackNormalStatistics("AirShop_Item", QmAnalyticsHelper.ActionType.Create, itemName);
    }

    public void Event_Click() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_AirBalloon_Diamond, UILayer.Popup, afferentData: new UIPanel_AirBalloon_DiamondData(_cacheItem, DestroySelf));

    void DestroySelf()
    {
        if (this.Alive() != null) Node.Get<DrawnObject>().Alive()?.DestroyDrawnObject(DeathReasonID.PurposeFulfilled);
    }
}

public sealed partial class Component_OnTapBehavior
{
    /// <summary>Never uses up a tap: it drifts on until something was bought.</summary>
    public bool CustomCall_AirBalloonDiamondTapped()
    {
        if (!UI_TutorManager.Instance.IsTutoring()) m_owner.Node.Get<Component_AirShop_Item>().Alive()?.Event_Click();
        return false;
    }
}
