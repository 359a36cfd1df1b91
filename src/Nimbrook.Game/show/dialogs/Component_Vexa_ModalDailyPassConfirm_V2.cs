namespace Nimbrook;

/// <summary>What the player has got, and the words to it.</summary>
public sealed class ModalDefinition_DailyPassConfirm_v2(
    IReadOnlyList<GoodsData> goodsList, string titleText, string bodyText, string subText, UIBtnType btnType, string btnLabel, Action? okCB = null,
    Action? cancelCB = null)
    : ModalDialogDefinition(Consts.UIPanel_ConfirmDailyPass_V2)
{
    public readonly IReadOnlyList<GoodsData> goodsList = goodsList;
    public readonly string titleText = titleText, bodyText = bodyText, subText = subText, btnLabel = btnLabel;
    public readonly UIBtnType btnType = btnType;
    public readonly Action? okCB = okCB, cancelCB = cancelCB;
}

/// <summary>Shows goods: gems large and with a sentence of their own, everything else in a row below.</summary>
public sealed class Component_Vexa_ModalDailyPassConfirm_V2 : QuestionPopup
{
    const string Gems = "Premium_3_Root", SuperEgg = "Super_Egg";

    public Label titleLabel = null!, BodyText = null!, subText = null!, okBtnLabel = null!;
    public Image okBtn = null!;
    public Node GemContainer = null!, ItemContainer = null!;
    public Component_Vexa_DrawnObjectIcon m_giantGemIcon = null!;
    public List<UICommonIconItem> bundleIcons = [];         // from the template

    Action? okCB, cancelCB;

    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        base.InitFromDefinition(definition);
        var def = (ModalDefinition_DailyPassConfirm_v2)definition;
        (okCB, cancelCB) = (def.okCB, def.cancelCB);
        (titleLabel.Text, BodyText.Text, subText.Text, okBtnLabel.Text) = (def.titleText, def.bodyText, def.subText, def.btnLabel);
        UIGlobal.SetButtonLook(okBtn, okBtnLabel, def.btnType);
        Show(def.goodsList);
    }

    void Show(IReadOnlyList<GoodsData> goodsList)
    {
        var large = goodsList.LastOrDefault(static goods => goods.goodsType == GoodsType.Premium) ?? goodsList.LastOrDefault(static goods => goods is { goodsType: GoodsType.Item, goodsName: SuperEgg });
        bool isGems = large?.goodsType == GoodsType.Premium;
        GemContainer.IsOn = large != null;
        BodyText.Node.IsOn = isGems;
        m_giantGemIcon.Show(large == null ? "" : isGems ? Gems : SuperEgg);
        if (large != null && !isGems) titleLabel.Text = LanguageManager.GetText("Obj/Chain/Super Eggs");

        var small = goodsList.Where(goods => goods != large && IsShown(goods)).ToList();
        ItemContainer.IsOn = small.Count > 0;
        for (int i = 0; i < bundleIcons.Count; i++)
        {
            bundleIcons[i].Node.IsOn = i < small.Count;
            if (i < small.Count) Show(bundleIcons[i], small[i]);
        }
    }

    static bool IsShown(GoodsData goods) => goods.goodsType switch
    {
        GoodsType.Energy => goods.goodsCount > 0 && Currencies.Energy < Rewards.MostEnergy,
        GoodsType.Item or GoodsType.UnlimitedWork => goods.goodsName != "",
        GoodsType.Emblems => true,
        _ => false,
    };

    static void Show(UICommonIconItem icon, GoodsData goods)
    {
        bool isCoins = goods.goodsType == GoodsType.Emblems;
        icon.InitIconAsync(isCoins ? "" : goods.goodsType == GoodsType.Energy ? PrefabDB.kPrefabName_Currency_Energy : goods.goodsName, goods.goodsCount, goods.goodsType == GoodsType.UnlimitedWork);
        icon.Node.Child("Coin")!.IsOn = isCoins;
    }

    public void Event_OkayClicked() => Answer(okCB);
    public void Event_CancelClicked() => Answer(cancelCB);
    public override void TapBeside() => Event_CancelClicked();
}
