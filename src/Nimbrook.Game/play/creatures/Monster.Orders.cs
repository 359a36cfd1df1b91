using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

// What the player tells it to do: by dropping it on something, or by calling one.
public partial class Monster
{
    const int PowerWithoutBurrow = 100;                 // above it, somebody who has no burrow may tire

    /// <summary>Away from home nobody tires, nor before there is a burrow.</summary>
    public bool HasWorkCapacityAvailable => m_workCapacityLeft > 0 || IsLimitLessEnergy || !Game.InAHomeArea || !ExistHome && TotalDragonPower <= PowerWithoutBurrow;

    public override void DroppedOnPotentialActionObject(DrawnObject target, bool showFeedbackTextIfAvailable = true)
    {
        if (MonsterState != MonsterStateID.Idle) return;

        if (target is { Definition.DragonBreakable: true, AvailableForGeneralUse: true })
        {
            GameActionHandler.RegisterAction(GameActionTypeID.DropDragonOn, target);
            InitiatePlayerDirectedAttackOn(target).Forget();
        }
        else if (HasWorkCapacityAvailable)
        {
            if (!TryObey(target)) return;

            GameActionHandler.RegisterAction(GameActionTypeID.DropDragonOn, target);
            PlayUserDirectedFeedback();
        }
        else if (showFeedbackTextIfAvailable) FloatingText.CreateInfoText(LanguageManager.GetText("Script/Info_TooTired"), InfoTextColorID.Red, this);
    }

    bool TryObey(DrawnObject target)
    {
        if (target.TryReserveForBuild(this)) InitiateBuildOnReservedObject(target, AutonomyLevelID.UserDirected);
        else if (target.TryReserveForHarvest(this, AutonomyLevelID.UserDirected)) InitiateHarvestOnReservedObject(target, AutonomyLevelID.UserDirected);
        else if (target.WorkOnIsAvailable) InitiateWorkOnObject(target, AutonomyLevelID.UserDirected);
        else return false;
        return true;
    }

    /// <summary>One who could come: those without work first, then whoever works by itself. Nobody is stopped or woken by the question.</summary>
    public static Monster? FindAvailableDragon() =>
        Monsters.Find(static one => one.CouldCome && one.MonsterState is MonsterStateID.Idle or MonsterStateID.Wander).Alive() ?? Monsters.Find(static one => one.CouldCome);

    bool CouldCome => Idle && !InAHome && MonsterState != MonsterStateID.Attack && AutonomyLevel == AutonomyLevelID.Autonomous && HasWorkCapacityAvailable;

    public override void Select()
    {
        base.Select();
        StopForSelection().Forget();
    }

    async Task StopForSelection()
    {
        if (InAHome && HomeCurrentlyInside == null && BeingSubState_UseObjectState == BeingSubState_UseObjectStateID.EnRoute) SetToIdle();
        else await SetToIdleIfInterruptible(allowForceDropOfItem: true);
        if (this && Selected) SetLabel(FirstName);
    }

    public override void Deselect()
    {
        base.Deselect();
        SetLabel("");
    }

    internal bool Tires => Game.InAHomeArea && !LocalDB.isELF_LimitlessWork && !IsLimitLessEnergy && ExistHome;

    public override string GetDescriptionForInfoBar()
    {
        string energy = LanguageManager.GetText(Tires ? "Script/Dragon_ActionsLeft_Counted" : "Script/Dragon_ActionsLeft_Unlimited");
        return $"{energy.With(m_workCapacityLeft, MonsterDef?.WorkCapacity)} {Definition?.DescriptionShort_Base}";
    }

    /// <summary>Those at home elsewhere, and those who sleep, stay as they are.</summary>
    internal override bool MayBeClaimedBy(DrawnObject? requester) => CanBeClaimed && base.MayBeClaimedBy(requester);

    internal bool CanBeClaimed => !AwayFromHome && !InAHome;
}
