namespace Nimbrook;

/// <summary>Shows what is bought, what becomes of it and what it costs. The yellow button pays.</summary>
public sealed partial class Component_Vexa_ModalConfirmPurchase : Component_Vexa_ModalDialog1ButtonPlain
{
    static readonly (Vector3 At, Vector2 Size) beside = (new(166, 168, 0), new(432, 110)), alone = (new(0, 60, 0), new(700, 260));

    // from the template
    public Image currencyIcon = null!;
    public Component_Vexa_LootInfoButton m_lootInfoButton = null!;
    public Node picture = null!, nest = null!, nestFront = null!, merging = null!, inside = null!, mayBe = null!;
    public List<Component_Vexa_DrawnObjectIcon> merged = [], contents = [];     // three of a kind, then what they make; what comes with it or may be inside

    CurrencyID m_currencyType;
    int m_currencyCost;

    public override bool AsksForGems => m_currencyType == CurrencyID.Premium && m_currencyCost > 0;

    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        base.InitFromDefinition(definition);
        var purchase = (ModalConfirmPurchaseDefinition)definition;
        (m_currencyType, m_currencyCost) = (purchase.CurrencyType, Math.Max(0, purchase.Cost));
        bool canPay = m_currencyCost == 0 || Currencies.CanAfford(m_currencyType, m_currencyCost);
        Button.Text = m_currencyCost == 0 ? LanguageManager.GetText("Script/FreeExclamation") : m_currencyCost.ToString("n0");
        Currencies.MarkPrice(Button, canPay);
        currencyIcon.PictureName = Currencies.PictureOf(m_currencyType);
        okButton.Get<Button>()!.IsEnabled = canPay || m_currencyType == CurrencyID.Premium;     // there are more gems to be had
        ShowThing(purchase);
        ShowFilm(purchase);
    }

    void ShowThing(ModalConfirmPurchaseDefinition purchase)
    {
        var kind = purchase.FocalObjectDefinition;
        (picture.IsOn, nest.IsOn, nestFront.IsOn) = (kind != null, kind is { IsEgg: true }, kind is { IsEgg: true });
        (Body.Node.Position, Body.Size) = kind != null ? beside : alone;

        m_lootInfoButton.SetObject(kind);
        var merges = kind?.EggsInside ?? kind;
        string next = merges?.MatchRecipe?.m_defaultOutput?.m_outputPrefabName ?? "";
        string[] with = [.. new[] { purchase.SecondObjectDefinition, purchase.ThirdObjectDefinition }.OfType<MatchObjectDefinition>().Select(static other => other.PrefabName), .. purchase.With];
        mayBe.IsOn = with.Length == 0;
        if (mayBe.IsOn && kind != null) with = [.. ChestContents.Of(kind, null).Possible];
        Fill(inside, contents, with);
        Fill(merging, merged, with.Length == 0 && MatchObjectDefinition.ContainsKey(next) ? [merges!.PrefabName, merges.PrefabName, merges.PrefabName, next] : []);
    }

    partial void ShowFilm(ModalConfirmPurchaseDefinition purchase);

    static void Fill(Node place, List<Component_Vexa_DrawnObjectIcon> icons, string[] things)
    {
        place.IsOn = things.Length > 0;
        for (int i = 0; i < icons.Count; i++) icons[i].Show(things.ElementAtOrDefault(i) ?? "");
    }

    /// <summary>Whoever has too few gems is told where there are more, and the question stays.</summary>
    public void ConfirmButtonPressed()
    {
        if (m_currencyCost == 0 || Currencies.CanAffordOrTip(m_currencyType, m_currencyCost, useInfoText: true)) MainButtonPressed();
    }
}
