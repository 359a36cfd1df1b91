namespace Nimbrook;

/// <summary>How Odda's question works, in three pictures.</summary>
public sealed class UIPanel_Friend_QuizRules : PopupUIBase
{
    public UICommonIconItem gift = null!;

    public override void InitPanel()
    {
        InitAsPopup();
        gift.InitIconAsync(FunQAManager.ComboRewards[0].Thing, 0);
    }
}
