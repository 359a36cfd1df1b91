namespace Nimbrook;

public static partial class UIGlobal
{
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
}
