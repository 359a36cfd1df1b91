using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>What the badges are about.</summary>
public sealed class UIPanel_BattlePass_LevelRule : PopupUIBase
{
    public override void InitPanel()
    {
        InitByDefaultFormat();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        ListenToMask();
        IsInit = true;
    }
}
