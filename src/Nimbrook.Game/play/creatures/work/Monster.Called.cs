using CorvaneGames.Nimbrook;

namespace Nimbrook;

public partial class Monster
{
    /// <summary>One who is free comes and harvests, builds or breaks it.</summary>
    public static async Task TrySendDragonToInteractWithTarget_FromDoubleTap(DrawnObject target)
    {
        if (!target.HasActionsAvailable(AutonomyLevelID.UserDirected))
        {
            if (target is { Idle: true } and not Being && !target.HasHarvester && !target.HasCategory(CategoryID.EventWonder) && !target.HasCategory(CategoryID.EventWonderBuild))
                FloatingTips.CreateInfoTips(HarvestSign, target.PositionTopCenter, harvestEnable: false, -1, fullHarvest: false);
            return;
        }

        if ((FindAvailableDragon().Alive() ?? WakeOne()) is { } free && await free.SetToIdleIfInterruptible(allowForceDropOfItem: true) && target)
        {
            free.DroppedOnPotentialActionObject(target, showFeedbackTextIfAvailable: true);
            target.Deselect();
            LevelUtils.Stats.orderCount++;
        }
        else if (target && !target.HasUsers && !target.HasDragonAttackers) SayThatNobodyComes(target);
    }

    /// <summary>Where the player may wake whom he wants: one who sleeps, when nobody else could come.</summary>
    static Monster? WakeOne() =>
        NimbrookAppConfig.MANUAL_WAKE_SLEEP_ENABLED && Component_MonsterHome.GetAllMonsterHomes().Find(static home => home.HasSleeper) is { } home ? home.Wake_N_Sleepers(1, bonusEnergy: 0)[0] : null;

    /// <summary>Everybody who is free, or works by himself.</summary>
    public static async Task SendAllAvailableToWorkOn(DrawnObject target)
    {
        if (!target.WorkOnIsAvailable) return;

        int sent = 0;
        foreach (var one in Monsters.ToArray())
            if (one && one.CouldCome && one.MonsterState is MonsterStateID.Idle or MonsterStateID.Harvest or MonsterStateID.DropItem or MonsterStateID.Wander
                && await one.SetToIdleIfInterruptible(allowForceDropOfItem: true) && target)
            {
                one.DroppedOnPotentialActionObject(target, showFeedbackTextIfAvailable: true);
                LevelUtils.Stats.orderCount++;
                sent++;
            }
        if (!target) return;

        target.Deselect();
        if (sent == 0 && !target.HasUsers && !target.HasDragonAttackers) SayThatNobodyComes(target);
    }

    static void SayThatNobodyComes(DrawnObject target) =>
        FloatingText.CreateInfoText(LanguageManager.GetText(NumMonsters > 0 ? "Script/Info_NoDragonsAvailable" : "Script/Info_NobodyHatched"), InfoTextColorID.Red, target);
}
