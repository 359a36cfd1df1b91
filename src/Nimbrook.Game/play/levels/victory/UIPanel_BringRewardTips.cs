namespace Nimbrook;

/// <summary>Reminds the player of gifts that he has not taken yet.</summary>
public sealed class UIPanel_BringRewardTips : PopupUIBase
{
    public override void InitPanel()
    {
        base.InitPanel();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
    }
}
