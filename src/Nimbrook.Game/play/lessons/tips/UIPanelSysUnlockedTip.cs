namespace Nimbrook;

/// <summary>Shows a feature that is new, and sends its picture to its button.</summary>
public sealed class UIPanelSysUnlockedTip : PopupUIBase
{
    const float SizeAtArrival = 0.2f;

    public Node tutorIconPanel = null!;                 // its children bear the names of tutorials
    public Label sysTxt = null!;

    Routine? untilFlight;

    public override void InitPanel()
    {
        base.InitPanel();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
    }

    /// <param name="target">Place of the button in the interface.</param>
    /// <param name="nameKey">Text with the name of the feature.</param>
    /// <param name="iconName">A part of the picture that is shown only now.</param>
    public void ShowTutorIcon(TutorStep step, Vector3 target, float showTime, float flyTime, string nameKey, string iconName = "")
    {
        AudioPlayer.PlaySound("Lootball_Reward_SceneGet");
        sysTxt.Text = LanguageManager.GetText("UI/FunctionUnlock/Title").With(LanguageManager.GetText(nameKey));
        foreach (var icon in tutorIconPanel.Children) icon.IsOn = icon.Name == step.ToString();
        var shown = tutorIconPanel.Child(step.ToString());
        if (shown.Alive()?.Child(iconName) is { } part) part.IsOn = true;
        untilFlight = DelayInvoke.DelayDo(() =>
        {
            if (shown) Fly(shown, target, flyTime);
            UIManager.Instance.CloseUIPanel(this);
        }, showTime);
    }

    static void Fly(Node shown, Vector3 target, float seconds)
    {
        var copy = shown.Copy(UIManager.GetUIParent(UILayer.MostTop)!);
        copy.WorldPosition = shown.WorldPosition;
        Tween.Scale(copy, new(SizeAtArrival, SizeAtArrival, 1), seconds).With(Ease.InSine);
        Tween.Move(copy, target, seconds, world: true).With(Ease.InSine).Then(() =>
        {
            AudioPlayer.PlaySound("Lootball_Reward_UIget");
            copy.Destroy();
        });
    }

    /// <summary>It goes by itself.</summary>
    public override void TapBeside() { }

    public override void OnHideBegin() => untilFlight?.Stop();
}
