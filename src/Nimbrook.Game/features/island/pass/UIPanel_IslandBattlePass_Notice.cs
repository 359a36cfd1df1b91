namespace Nimbrook;

/// <summary>Tells what the pass of the shore will be about, and goes when it begins.</summary>
public sealed class UIPanel_IslandBattlePass_Notice : PopupUIBase
{
    public Label Title = null!, Tips = null!, TimeLeft = null!;
    public Node pictures = null!;

    int shownSecond = -1;

    static IslandBattlePassSystem Pass => IslandBattlePassSystem.Instance;

    public override void InitPanel()
    {
        InitAsPopup(UIPriority.Unique);
        (Title.Text, Tips.Text) = (Pass.Title, Pass.Tip);
        Pass.ShowKind(pictures);
    }

    protected override void OnFrame()
    {
        if (!IsInit || shownSecond == (int)Time.RealNow) return;

        shownSecond = (int)Time.RealNow;
        TimeLeft.Text = LanguageManager.GetText("Challenge/BeginsIn").With(Pass.TimeLeftString);
        if (!Pass.IsSoon && isShowUI) ClickCloseBtnEvent();
    }
}
