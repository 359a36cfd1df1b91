namespace Nimbrook;

// From one clearing to the next.
public sealed partial class UIPanel_Forest_Activity
{
    const float SecondsOfPath = 1, SpeedOfPath = 2.4f;

    // From the template.
    public Clips rigel_bg = null!;
    public List<Image> wood = [];                           // and what goes on beside it
    public Node obj_EnterLucky = null!, particle_transDoor = null!;
    public Widget tween_bgLucky = null!;                    // a safe place

    IEnumerator<Wait> NextLevel()
    {
        Wood.GotoNextLevel();
        foreach (var chest in boxItemList) Tween.Scale(chest.Node, new(0, 0, 1), 0.25f).With(Ease.InBack);
        bool isLucky = Shown.IsSafeLevel || Wood.IsFinalLevel;
        if (isLucky) SendBarsAway();
        yield return Wait.Seconds(0.3f);

        CheckSafeCount();
        if (isLucky) yield return Wait.For(GoThroughGate());
        else
        {
            if (tween_bgLucky.Node.IsOn)
            {
                Tween.Fade(tween_bgLucky, 0, 0.5f);
                yield return Wait.Seconds(0.5f);
                tween_bgLucky.Node.IsOn = false;
            }
            ForestLook.Play(rigel_bg, "show2", SpeedOfPath);
            yield return Wait.Seconds(SecondsOfPath);
        }
        if (Wood.IsFinalLevel) { OpenFinalReward(); yield break; }

        if (Shown.index == HalfWay) CheerHalfWay();
        ShowBars();
        DoLevelNumsTween();
        ScrollToCurItem();
        BoxItemsReady();
        isBusy = false;
    }

    static void CheerHalfWay()
    {
        UIManager.ShowUIFloatingText($"{HalfWay} / {ForestConfig.LastLevel}");
        AudioPlayer.PlaySound("SFX_AllLandHealed");
    }

    /// <summary>A gate stands where the path goes on, and behind it is light.</summary>
    IEnumerator<Wait> GoThroughGate()
    {
        yield return Wait.For(ForestLook.OpenGate(rigel_bg, particle_transDoor, obj_EnterLucky));
        tween_bgLucky.Node.IsOn = true;
        tween_bgLucky.Alpha = 0;
        tween_bgLucky.Node.Scale = Vector3.One;
        Tween.Fade(tween_bgLucky, 1, 0.3f);
        Tween.Scale(tween_bgLucky.Node, new(1.1f, 1.1f, 1), 0.6f).With(Ease.OutSine);
        yield return Wait.Seconds(0.4f);
        ForestLook.CloseGate(rigel_bg, obj_EnterLucky);
    }
}
