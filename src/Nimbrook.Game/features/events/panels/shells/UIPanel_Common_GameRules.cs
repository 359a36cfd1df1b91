namespace Nimbrook;

/// <summary>How a driftland works, in three pictures.</summary>
public sealed class UI_DriftlandRules : Component
{
    const float SecondsToRead = 14, SecondsToCome = 0.5f, SecondsToGo = 0.3f;

    public UICommonIconItem bush = null!, stone = null!, gift = null!;

    Vector3 size;

    protected override void OnCreated() => size = Node.Scale;

    public void Show(EventArea area)
    {
        bush.InitIconAsync(area.ObjectOf("Event_PointMaker_3"), 0);
        stone.InitIconAsync(area.ObjectOf("Event_Point_2"), 0);
        if (area.Track.Steps is [_, .., var last]) gift.InitIconAsync(area.Track.GiftsOf(last, onlyShow: true)[0].goodsName, 0);
    }

    /// <summary>Beside the game. They go by themselves, or at a tap.</summary>
    public void DriftBy(EventArea area)
    {
        Node.IsOn = true;
        Show(area);
        Node.Scale = new(0, 0, 1);
        Tween.Scale(Node, size, SecondsToCome).With(Ease.OutBack);
        DelayInvoke.DelayDo(Leave, SecondsToRead);
    }

    public void Leave()
    {
        if (this && Node.IsOn) Tween.Scale(Node, new(0, 0, 1), SecondsToGo).With(Ease.InQuad).Then(() => Node.IsOn = false);
    }

    protected override void OnFrame()
    {
        if (Game.IsChangingScenes) Node.IsOn = false;
    }
}

/// <summary>The same, for whoever asks.</summary>
public sealed class UIPanel_Common_GameRules : PopupUIBase
{
    public UI_DriftlandRules rules = null!;

    public override void InitPanel() => InitAsPopup();

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        if (EventArea.Here is { } area) rules.Show(area);
        else ClickCloseBtnEvent();
    }
}
