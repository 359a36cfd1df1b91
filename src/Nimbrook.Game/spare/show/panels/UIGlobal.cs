namespace Nimbrook;

// What stands for a kind of thing or money.
public static partial class UIGlobal
{
    /// <summary>One picture serves every size.</summary>
    public static string GetUIBtnSpriteName(UIBtnType btnType) => Look(btnType).Picture;

    /// <summary>The card on which panels of events show a thing.</summary>
    public static int GetEventCardType(MatchObjectDefinition? def) => def?.Rarity?.Rareness switch
    {
        RarityID.Uncommon => 3,
        RarityID.Rare => 5,
        RarityID.Epic => 6,
        RarityID.Legendary or RarityID.Premium => 4,
        RarityID.Mythical or RarityID.Event => 7,
        _ => 1,
    };

    /// <summary>The thing of the world that is worth such money; empty when there is none.</summary>
    public static string GetCurrencyPrefabByCurrencyID(CurrencyID currency) => currency switch
    {
        CurrencyID.Emblems => PrefabDB.kPrefabName_Currency_Emblems,
        CurrencyID.Stone => PrefabDB.kPrefabName_Currency_Stone,
        CurrencyID.Premium => PrefabDB.kPrefabName_Currency_Premium,
        CurrencyID.Energy => PrefabDB.kPrefabName_Currency_Energy,
        CurrencyID.Life => PrefabDB.kPrefabName_Currency_Life,
        _ => "",
    };

    /// <summary>The share of the way that brings a card of a row to the middle, as far as there are cards on both sides.</summary>
    public static float CalculateScrollX_ForSortByGrid(ScrollView scrollView, int currentCardIndex, float cardCount, float cardWidth, float cardEmpty)
    {
        if (currentCardIndex < 0 || cardCount <= 0 || cardWidth <= 0) return 0;

        float view = scrollView.Node.Get<Panel>()!.Size.X, row = cardCount * (cardWidth + cardEmpty) - cardEmpty;
        float middle = currentCardIndex * (cardWidth + cardEmpty) + cardWidth / 2;
        return row <= view ? 0 : Math.Clamp((middle - view / 2) / (row - view), 0, 1);
    }

    public static void ShowSimpleTipPanel_2(string title, string body, Action? confirm, Action? cancelAction) =>
        UIManager.Show(ModalGeneric2ButtonDefinition.Presets.Simple2Button(title, body, LanguageManager.GetText("Script/Button_Okay"), LanguageManager.GetText("Script/Button_Cancel"),
            confirm, cancelAction, null, true, true), UILayer.PopupFront, hideOpenUI: false);

    public static void RemoveShadows(DrawnObject iconObj) => Globals.RemoveShadows(iconObj);

    public static void ShowDrawnObjectInfoWindow(DrawnObject? drawnObject, bool hideFirstUI) => ShowDrawnObjectInfoWindow(drawnObject.Alive()?.Definition, hideFirstUI);
}
