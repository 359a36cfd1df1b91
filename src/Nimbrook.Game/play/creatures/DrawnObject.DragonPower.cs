using CorvaneGames.Nimbrook.Goals;
using MyGame.Task;

namespace Nimbrook;

// Creatures make the camp glow. The tally is that of the place, and begins anew with each.
public partial class DrawnObject
{
    /// <summary>Of all creatures at home together.</summary>
    public static int TotalDragonPower;

    bool m_dragonPowerTalliedThisLoad;

    bool ShouldCountDragonPower => MatchState is not (MatchStateID.Icon or MatchStateID.DrawOnly) && Definition is { HasDragonPower: true };

    void TryTrackNewDragonPower()
    {
        if (m_dragonPowerTalliedThisLoad || !ShouldCountDragonPower) return;

        m_dragonPowerTalliedThisLoad = true;
        AddDragonPower(Definition!.DragonPower, checkFly: !LoadedFromSave || DroppedFromInstanceLoot);
    }

    void ReduceDragonPower()
    {
        if (!m_dragonPowerTalliedThisLoad) return;

        m_dragonPowerTalliedThisLoad = false;
        AddDragonPower(-Definition!.DragonPower, checkFly: false);
    }

    /// <summary>What it brings is shown when one can see who it is.</summary>
    protected virtual float SecondsUntilSeen => 0;

    void AddDragonPower(int amount, bool checkFly)
    {
        TotalDragonPower += amount;
        if (Game.Visiting) return;

        GoalManager.Instance.DragonPowerChanged();
        if (amount <= 0 || !checkFly || !Game.GlowLiftsMist) return;

        if (Game.InAHomeArea)
        {
            GoalManager.Instance.DragonPowerChanged_Tutor();
            GameTaskHandler.TryTriggerAction(GameActionTypeID.DragonPower, TotalDragonPower, isTotal: true);
            QmAnalyticsHelper.TrackGlow(TotalDragonPower);
            Features.Run(static feature => feature.GlowGrown);
        }
        if (SecondsUntilSeen is > 0 and var wait) Globals.Instance.WaitThenDo(wait, () => Game.Instance.CheckToUnfogInHomeAreaAfterAddDragonPower(Position3D, amount), abortIfSceneChanges: true);
        else Game.Instance.CheckToUnfogInHomeAreaAfterAddDragonPower(Position3D, amount);
    }
}
