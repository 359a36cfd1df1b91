namespace Nimbrook;

public sealed class ModalDialogDefinition_ChallengeCountDown(int challengeIndex) : ModalDialogDefinition(Consts.UIPanel_ChallengeCountdown)
{
    public readonly int challengeIndex = challengeIndex;    // the round, from 1
}

/// <summary>Three, two, one, go. It waits for a tip that wants to be read.</summary>
public sealed class Component_Vexa_ModalChallengeCountdown : PopupUIBase, IModalDialog
{
    const int From = 3;
    const float SecondsOfGo = 0.5f;

    public Label CountdownText = null!;
    public List<Node> stars = [];                       // as many as the round

    int m_count;
    float untilNext;

    public override void InitPanel()
    {
        base.InitPanel();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Immediate, UIMultiOpenType.OnlyOne, UICycleType.Cycle);
    }

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        int round = ((ModalDialogDefinition_ChallengeCountDown)definition).challengeIndex;
        for (int i = 0; i < stars.Count; i++) stars[i].IsOn = i < round;
    }

    public override void OnShowBegin() => UpdateCountdownText(From);

    protected override void OnFrame()
    {
        if (!isShowUI || TomeTip.AnyTutorialShowing() || (untilNext -= Time.Delta) > 0) return;

        if (m_count == 0) UIManager.Instance.CloseUIPanel(this);
        else UpdateCountdownText(m_count - 1);
    }

    void UpdateCountdownText(int count)
    {
        (m_count, untilNext) = (count, count == 0 ? SecondsOfGo : 1);
        CountdownText.Text = count == 0 ? LanguageManager.GetText("Script/Challenge_Start_Go") : $"{count}";
        GameActionManager.Run(CountdownText.Node, "stamp");
        AudioPlayer.PlaySound(count == 0 ? "SFX_ShortCelebration_1" : "SFX_ButtonClick1");
    }

    /// <summary>Nothing skips it, also no tap beside.</summary>
    public override void ClickCloseBtnEvent() { }
}
