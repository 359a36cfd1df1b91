namespace Nimbrook;

// The first place of this run, and what follows each arrival at home.
public sealed partial class CommonUISystem
{
    const float SecondsUntilVersionIsKnown = 5, SecondsOfTapArrows = 5;

    public OpeningCloudManager? OpeningCloud;

    bool firstStart = true;

    /// <summary>From now on until the clouds have parted, everything that shows by itself waits.</summary>
    public void Take(OpeningCloudManager? cloud)
    {
        OpeningCloud = cloud;
        IsOpeningCloudShowing = cloud;
    }

    partial void BeginRun()
    {
        if (!firstStart) return;

        firstStart = false;
        OpeningCloud.Alive()?.Play();
        DelayInvoke.DelayDo(LocalDB.LastVersionCodeUpgradeToNew, SecondsUntilVersionIsKnown);
    }

    /// <summary>The arrows over what can be tapped have been seen by then.</summary>
    partial void CheckAndRemoveTapArrow(LevelData level)
    {
        if (!level.IsAHomeArea) return;

        DelayInvoke.DelayDo(static () =>
        {
            if (Game.GameState != GameStateID.InLevel || !Game.InAHomeArea) return;

            foreach (var thing in XUtils.Tools.GetAllDrawnObjects(removeDead: false, removeInFog: true)) thing.TryRemoveTapArrow();
        }, SecondsOfTapArrows);
    }
}
