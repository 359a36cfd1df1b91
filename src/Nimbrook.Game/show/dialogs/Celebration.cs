namespace Nimbrook;

/// <summary>What is celebrated stays for a moment, however fast somebody taps.</summary>
public abstract class Celebration : PopupUIBase
{
    const float SecondsUntilSound = 0.3f, SecondsUntilFireworks = 1;
    const float SecondsToLand = 0.5f, FallsFrom = 1.6f;

    // filled by the template
    public UICommonIconItem CommonIconItem = null!;
    public Node Ok = null!;

    bool allowClose;

    protected abstract string Sound { get; }

    public override void InitPanel() => InitAsPopup();

    public override void OnShowBegin()
    {
        var thing = CommonIconItem.Node;
        var size = thing.Scale;
        thing.Scale = size * FallsFrom;
        Tween.Scale(thing, size, SecondsToLand).With(Ease.OutBounce);
        DelayInvoke.DelayDo(() => AudioPlayer.PlaySound(Sound), SecondsUntilSound);
        DelayInvoke.DelayDo(() =>
        {
            if (!this) return;

            allowClose = Ok.IsOn = true;
            GameActionManager.Run(Ok, "grow");
            AudioPlayer.PlaySound("FireWork");
        }, SecondsUntilFireworks);
    }

    public void Event_OnClose() => ClickCloseBtnEvent();

    public override void ClickCloseBtnEvent()
    {
        if (!allowClose) return;

        AudioPlayer.StopSound("FireWork");
        base.ClickCloseBtnEvent();
    }
}
