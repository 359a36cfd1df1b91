namespace Nimbrook;

/// <summary>How gifts and the jar work, in three pictures.</summary>
public sealed class UIPanel_Friend_GameRules : PopupUIBase
{
    public UICommonIconItem gift = null!, egg = null!;

    public override void InitPanel()
    {
        InitAsPopup();
        gift.InitIconAsync(FirestoreSocialDataManager.GiftOfFriends, 0);
        egg.InitIconAsync(FirestoreSocialDataManager.GiftOfJar, 0);
    }
}
