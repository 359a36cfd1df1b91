/*
 * Builds the questions that come before a payment, with or without a preview of an object, and
 * replaces them with a plain message where gems can't be spent. Ask is the short way: it has
 * Presets.PurchaseConfirmation build the definition and shows it at once. Both presets check for
 * refusal first and then fill a definition in a chain. Nothing is paid here: the purchase itself
 * is the caller's action, stored as the confirm callback.
 */
namespace Nimbrook;

/// <summary>Asks before something is paid for.</summary>
public partial class ModalConfirmPurchaseDefinition() : ModalGeneric1ButtonDefinition(Consts.UIPanel_ConfirmPurchase)
{
    public CurrencyID CurrencyType;
    public int Cost;
    public string guidString = "";                      // of the thing that is paid for
    public bool firstUIShowTween = true;
    public string[] With = [];                          // what else is bought, by its name: five at most are shown

    /// <summary>Nobody spends by mistake: "Do you want this?" Where buying is switched off, it says so instead.</summary>
    public static void Ask(UILayer layer, string name, CurrencyID currency, int cost, MatchObjectDefinition? thing, Action buy) =>
        Ask(layer, LanguageManager.GetText("Script/Dialog_ConfirmPurchase_Header"), LanguageManager.GetText("Script/Dialog_ConfirmPurchase_Body").Replace("{NAME}", name), currency, cost, thing, buy);

    /// <summary>
    /// The preset needs its full name, because inside this class Presets alone means the one of
    /// ModalGeneric1ButtonDefinition. When the purchase is refused, buy is dropped and the player
    /// sees only the message.
    /// </summary>
    public static void Ask(UILayer layer, string header, string question, CurrencyID currency, int cost, MatchObjectDefinition? thing, Action buy) =>
        UIManager.Show(ModalDialogDefinition.Presets.PurchaseConfirmation(header, question, currency, cost, thing, eventPlayerConfirmed: buy), layer, hideOpenUI: false);

    public ModalConfirmPurchaseDefinition SetCost(int value, CurrencyID currencyType)
    {
        (Cost, CurrencyType) = (value, currencyType);
        return this;
    }
}

/// <summary>The same, with a look at what a thing of the world holds.</summary>
public partial class ModalConfirmPurchaseWithPreviewDefinition() : ModalGeneric1ButtonDefinition(Consts.UIPanel_ChestOpen)
{
    public CurrencyID CurrencyType;
    public int Cost;
    public string guidString = "";
    public DrawnObject? DrawnObject;

    /// <summary>
    /// Repeated here because this class is a sibling of ModalConfirmPurchaseDefinition and inherits
    /// nothing from it.
    /// </summary>
    public ModalConfirmPurchaseWithPreviewDefinition SetCost(int value, CurrencyID currencyType)
    {
        (Cost, CurrencyType) = (value, currencyType);
        return this;
    }

    public ModalConfirmPurchaseWithPreviewDefinition SetDrawnObject(DrawnObject? drawnObject)
    {
        DrawnObject = drawnObject;
        return this;
    }
}

public partial class ModalDialogDefinition
{
    public static partial class Presets
    {
        /// <summary>Where purchases are switched off, nothing can be paid with gems: then it says so instead.</summary>
        public static ModalDialogDefinition PurchaseConfirmation(
            string headerText, string bodyText, CurrencyID currencyType, int cost,
            MatchObjectDefinition? focalObject = null, bool showSpinningRaysForFocalObject = true,
            Action? eventPlayerConfirmed = null, Action? eventCancelled = null,
            bool showAdButton = false, ADRewardType aDRewardType = ADRewardType.None, string guidString = "", bool firstUIShowTween = true,
            MatchObjectDefinition? SecondObject = null, MatchObjectDefinition? ThirdObject = null)
        {
            // The refusal replaces the whole question, so neither of the caller's callbacks is
            // kept and neither will run.
            if (IsRefused(currencyType, cost)) return PurchaseFailed;

            // SetCost has to stand before the inherited setters, which return the base type and
            // would end the chain for it.
            var def = new ModalConfirmPurchaseDefinition { guidString = guidString, firstUIShowTween = firstUIShowTween }.SetCost(cost, currencyType);
            // The setters return the same object under its base type, so a panel can still cast it
            // to ModalConfirmPurchaseDefinition. SetFocalObject leaves the prefab alone, as it
            // isn't the plain one.
            return def.SetFocalObject(focalObject, showSpinningRaysForFocalObject).SetSecondObject(SecondObject).SetThirdObject(ThirdObject)
                .SetTexts(headerText, bodyText).SetCallbacks(eventPlayerConfirmed, eventCancelled).SetAD(showAdButton, aDRewardType);
        }

        /// <summary>
        /// Unlike PurchaseConfirmation, this one obscures the screen by default, and it takes no
        /// second or third object.
        /// </summary>
        public static ModalDialogDefinition PurchaseConfirmationWithPreview(
            string headerText, string bodyText, CurrencyID currencyType, int cost, bool obscureScreen = true,
            MatchObjectDefinition? focalObject = null, bool showSpinningRaysForFocalObject = true,
            Action? eventPlayerConfirmed = null, Action? eventCancelled = null,
            bool showAdButton = false, ADRewardType aDRewardType = ADRewardType.None, string guidString = "", DrawnObject? objTapped = null)
        {
            if (IsRefused(currencyType, cost)) return PurchaseFailed;

            var def = new ModalConfirmPurchaseWithPreviewDefinition { guidString = guidString }.SetCost(cost, currencyType).SetDrawnObject(objTapped);
            return def.SetFocalObject(focalObject, showSpinningRaysForFocalObject).SetTexts(headerText, bodyText)
                .SetObscureScreen(obscureScreen).SetCallbacks(eventPlayerConfirmed, eventCancelled).SetAD(showAdButton, aDRewardType);
        }

        /// <summary>
        /// With purchases switched off, a price of 50 in Premium is refused, while a price of 0 or
        /// one in another currency is still asked about.
        /// </summary>
        static bool IsRefused(CurrencyID currencyType, int cost) => currencyType == CurrencyID.Premium && cost != 0 && !Game.CanMakePurchase;

        /// <summary>
        /// Made anew at each reading, so its texts are in the current language and no definition is
        /// shared between two showings.
        /// </summary>
        static ModalDialogDefinition PurchaseFailed => ModalGeneric1ButtonDefinition.Presets.Simple1Button(
            LanguageManager.GetText("Script/Dialog_PurchaseFail_NoPurchaseMode_Title"), LanguageManager.GetText("Script/Dialog_PurchaseFail_NoPurchaseMode_Body"));
    }
}
