namespace Nimbrook;

/// <summary>On a star chest: tells how long it can still be bought.</summary>
public sealed class Component_StarChest : Component
{
    const string Bar = "Prefabs/Vexa/InWorld/WorldUI_Slider_AlarmBonus";
    const float HeightOfBar = -0.85f;                   // below its middle

    DrawnObject? chest;
    Component_ProgressMeter? meter;
    long shownSecond = -1;

    protected override void OnStarted()
    {
        if (!Game.InHomeCampArea || Node.Get<DrawnObject>() is not { MatchState: not (MatchStateID.Icon or MatchStateID.DrawOnly) } thing) return;

        chest = thing;
        meter = Component_ProgressMeter.AddTo(Node, Bar, HeightOfBar);
    }

    protected override void OnFrame()
    {
        if (chest.Alive() is not { } thing || !meter || StarChests.StatusOf(thing.Definition!.PrefabName) != BundleStatus.ACTIVE)
        {
            if (meter.Alive()?.ProgressBar is { IsOn: true } bar) bar.IsOn = false;
            return;
        }

        string id = thing.Definition.PrefabName;
        double left = StarChests.SecondsLeft(id);
        if (left <= 0) StarChests.Expire(thing);
        if ((long)left == shownSecond) return;

        shownSecond = (long)left;
        meter.ProgressBar.Alive()?.IsOn = true;
        meter.ProgressBarSlider.Alive()?.Value = (float)(left / StarChests.Seconds(id));
        meter.OptionalLabel.Alive()?.Text = UIGlobal.GetFormatTime((int)left);
    }
}
