namespace Nimbrook;

// The first place of this run.
public sealed partial class CommonUISystem
{
    const float SecondsUntilVersionIsKnown = 5;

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
}
