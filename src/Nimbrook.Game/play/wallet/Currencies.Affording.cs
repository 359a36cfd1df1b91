namespace Nimbrook;

// Whether the player has enough, and what he is told when he has not.
public static partial class Currencies
{
    const string MissingMark = "Missing";
    const float TextSizeOfMark = 44, GapToMark = 0.5f;      // how large the text is beside which the mark keeps its own size; in sizes of the text

    /// <summary>A price stays white. Who has too little sees a small red plus beside it.</summary>
    /// <param name="isBelowText">There is no room above the price.</param>
    public static void MarkPrice(Label price, bool canPay, bool isBelowText = false)
    {
        price.Color = Color.White;
        var mark = price.Node.Child(MissingMark);
        if (mark == null)
        {
            if (canPay) return;
            mark = PrefabDB.Find("Styles/Missing")!.Create(price.Node);
            mark.Name = MissingMark;
        }
        mark.IsOn = !canPay;
        float size = price.FontSize / TextSizeOfMark;
        (mark.Position, mark.Scale) = (new(price.Measure(price.Text).X / 2 + price.FontSize * GapToMark, isBelowText ? 0 : price.FontSize * GapToMark, 0), new(size, size, 1));
    }

    /// <summary>Beside a price.</summary>
    public static string PictureOf(CurrencyID currencyType) => currencyType switch { CurrencyID.Emblems => "icon_coin", CurrencyID.Stone => "icon_stone", _ => "icon_gem" };

    /// <summary>Never gems while buying is turned off.</summary>
    public static bool CanAfford(CurrencyID currencyType, int cost) =>
        (currencyType != CurrencyID.Premium || Game.CanMakePurchase) && GetCurrencyAmount(currencyType) >= cost;

    /// <summary>Says what is missing when the player has too little.</summary>
    public static bool CanAffordOrTip(CurrencyID currencyType, int cost, bool useInfoText)
    {
        if (CanAfford(currencyType, cost)) return true;
        if (currencyType == CurrencyID.Premium)
        {
            if (Game.CanMakePurchase) ShowNotEnoughPremiumCurrency();
            return false;
        }

        string? tip = currencyType switch { CurrencyID.Emblems => "TaskResult/LessGold", CurrencyID.Stone => "TaskResult/LessStone", _ => null };
        if (useInfoText && tip != null) Toast.ShowTip(tip, InfoTextColorID.Red, Toast.TextTypeID.LocKey);
        return false;
    }

    public static bool AreGemsSold => Game.CanMakePurchase && !GameLoginC.TestBilling && !GameCfgC.IsBlockPayment();

    /// <summary>The button leads to more gems where there are some to get, else it only closes the message.</summary>
    public static void ShowNotEnoughPremiumCurrency(Action? confirmCB = null)
    {
        if (AreGemsSold) confirmCB ??= static () => Features.Run(static feature => feature.OpenShop, ShopTab.Premium);
        string text = Game.CanMakePurchase ? "Script/Dialog_NotEnoughGems_" : "Script/Dialog_CannotSpendGemsChild_";
        UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(LanguageManager.GetText(text + "Title"), LanguageManager.GetText(text + "Body"),
            Game.CanMakePurchase && confirmCB != null ? LanguageManager.GetText("UI/Btn/BuyGem") : null, obscureScreen: true, confirmCallback: confirmCB, picture: "icon_gem"), UILayer.PopupFront, hideOpenUI: false);
    }
}
