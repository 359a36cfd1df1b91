using static Nimbrook.QmGachaManager;

namespace Nimbrook;

/// <summary>One size of the drums.</summary>
public sealed class UI_Drum : Component
{
    // from the template
    public Component_Vexa_DrawnObjectIcon icon = null!;
    public Label itemName = null!, resources = null!, cost = null!;
    public List<UICommonIconItem> possibleRewards = [];
    public Node buy = null!, free = null!;

    public void Show(GachaLevel level)
    {
        Node.IsOn = TierOf(level) is { };
        if (TierOf(level) is not { } tier) return;

        icon.Show(tier.PrefabName ?? "");
        itemName.Text = MatchObjectDefinition.GetDefinition(tier.PrefabName)?.Name ?? "";
        resources.Text = tier.MaxResource > tier.MinResource ? $"{tier.MinResource}–{tier.MaxResource}" : $"{tier.MinResource}";
        for (int i = 0; i < possibleRewards.Count; i++)
        {
            possibleRewards[i].Node.IsOn = i < tier.Items.Length;
            if (i < tier.Items.Length) possibleRewards[i].InitIconAsync(tier.Items[i].RewardId ?? "", 0);
        }
    }

    public void Refresh(GachaLevel level)
    {
        int price = CostOf(level);
        (free.IsOn, buy.IsOn) = (price == 0, price > 0);
        cost.Text = $"{price}";
        Currencies.MarkPrice(cost, Currencies.CanAfford(CurrencyID.Premium, price));
    }
}

/// <summary>Four drums with points and things inside. What is bought falls into the camp.</summary>
public sealed class Component_Vexa_Gacha : PackPanel
{
    public const string Template = "UIPanel_LiveEvent_Drums";

    public List<UI_Drum> drums = [];                    // filled by the template, in the order of their sizes
    public Label nextFree = null!;

    protected override bool IsOffered => QmEventManager.IsPlayed;

    public override void OnShowBegin()
    {
        for (int i = 0; i < drums.Count; i++) drums[i].Show((GachaLevel)i);
        base.OnShowBegin();
    }

    protected override void Refresh()
    {
        for (int i = 0; i < drums.Count; i++) drums[i].Refresh((GachaLevel)i);
        nextFree.Node.IsOn = !IsGachaFree;
        nextFree.Text = LanguageManager.GetText("Song/NextFree").With(UIGlobal.GetFormatTime(TimeUntilFree));
    }

    public void OnSmallGachaClicked() => Take(GachaLevel.Small);
    public void OnMediumGachaClicked() => Take(GachaLevel.Medium);
    public void OnLargeGachaClicked() => Take(GachaLevel.Large);
    public void OnExtraLargeGachaClicked() => Take(GachaLevel.ExtraLarge);

    /// <summary>What costs something is asked about.</summary>
    void Take(GachaLevel level)
    {
        if (CostOf(level) is var price && price == 0) Purchase(level);
        else if (Currencies.CanAffordOrTip(CurrencyID.Premium, price, useInfoText: false) && MatchObjectDefinition.GetDefinition(TierOf(level)?.PrefabName) is { } kind)
            ModalConfirmPurchaseDefinition.Ask(UILayer.MostTop, kind.Name, CurrencyID.Premium, price, kind, () => Purchase(level));
    }

    void Purchase(GachaLevel level)
    {
        if (TryPurchaseGacha(level) is not { } drum) return;

        UIManager.Instance.CloseAllUI();
        FloatingText.CreateInfoText($"+{drum.Definition!.Name}!", InfoTextColorID.Green, drum);
        AudioPlayer.PlaySound("SFX_Moon_GachaHit");
        CameraManager.Instance.Alive()?.ShowNew(drum);
    }
}
