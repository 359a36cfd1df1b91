namespace Nimbrook;

// How it comes into the world, with a name, and leaves it.
public partial class Monster
{
    const float k_chanceOfDragonGreeting = 0.3f, SecondsUntilGreeting = 2.4f, SecondsOfName = 5, SecondsUntilSaved = 0.3f;
    const string k_dragonNameBaseLocKey = "DragonName/Name_";
    const int k_maxDragonNameIndex = 279, k_namesToTry = 20;

    static double floorFreeAt;                          // those who are born together speak one after the other
    static Monster? lastToSpeak;

    bool isKnown;                                       // it has lived before, and has a name

    bool HasJoined { get; set; }
    bool IsNew => !LoadedFromSave || DroppedFromInstanceLoot;

    protected override void Joined()
    {
        HasJoined = true;
        Monsters.Add(this);
        ActiveMonsters.Add(this);
        BestBuilders.Insert(BestBuilders.FindIndex(one => one.BuildSpeed <= BuildSpeed) is >= 0 and var place ? place : BestBuilders.Count, this);
        m_currentLevelID = Game.CurrentLevelID;
        if (Game.InAHomeArea) m_homeLevelID = Consts.LEVEL_HOME;
        base.Joined();
        if (!isKnown) BeBorn();
        FindTemporaryHomeObject();
        if (IsNew) CelebrateBirth();
    }

    float BuildSpeed => MonsterDef?.BuildSpeedMultiplier ?? 1;

    void BeBorn()
    {
        if (FirstName == "") FirstName = DrawName();
        m_workCapacityLeft = m_workCapacityInitial = (MonsterDef?.WorkCapacity ?? 0) + ExtraActionsOfHatched;
    }

    /// <summary>One that nobody here has, as long as there are enough of them.</summary>
    static string DrawName()
    {
        string name;
        int draws = 0;
        do name = LanguageManager.GetText(k_dragonNameBaseLocKey + Globals.RandomInt(0, k_maxDragonNameIndex));
        while (++draws < k_namesToTry && Monsters.Exists(one => one.FirstName == name));
        return name;
    }

    /// <summary>The first ones have more strength than they know what to do with.</summary>
    int ExtraActionsOfHatched => !Game.InAHomeArea || Definition is not { ItemLevel: 1 } ? 0 : TotalDragonPower switch { <= 1 => 8, 2 => 7, <= 9 => 6, _ => 5 };

    /// <summary>It stays near a burrow, any of them at first.</summary>
    void FindTemporaryHomeObject()
    {
        if (Game.InAHomeArea && !m_beingHomeObject) m_beingHomeObject = Globals.RandomElement(CategoryObjects.GetValueOrDefault(CategoryID.MonsterHouse));
    }

    protected override float SecondsUntilSeen => Hatching.SecondsUntilSeen(this);

    void CelebrateBirth()
    {
        float seen = SecondsUntilSeen;
        if (seen > 0) Hatching.Begin(this);
        else MonsterAnim.Play(this, LoadedFromSave ? "happy" : "grow");
        MusicManager.TryStartOrContinueTrack();
        DelayInvoke.DelayDo(TellName, seen + SecondsUntilTurn(Time.Now + seen));
        if (IsHome || Globals.Chance(k_chanceOfDragonGreeting)) DelayInvoke.DelayDo(Greet, (float)(floorFreeAt - Time.Now));
        if (IsHome) DelayInvoke.DelayDo(ShowWayToBook, seen + SecondsUntilGreeting);
        Game.Instance.SaveLevelOrCamp(SecondsUntilSaved, force: false);
    }

    float SecondsUntilTurn(double from)
    {
        float wait = MathF.Max(0, (float)(floorFreeAt - from));
        floorFreeAt = from + wait + SecondsUntilGreeting;
        lastToSpeak = this;
        return wait;
    }

    /// <summary>Who comes from an egg says it; over all others it is written.</summary>
    void TellName()
    {
        if (!this) return;
        if (SecondsUntilSeen > 0)
        {
            Shouts.Shout(string.Format(LanguageManager.GetText("Hatch/Name"), FirstName), ShoutPrefabID.FloatingTextPro_ShoutYelloPurple, this);
            return;
        }
        SetLabel(FirstName);
        DelayInvoke.DelayDo(() => { if (this && !Selected) SetLabel(""); }, SecondsOfName);
    }

    void ShowWayToBook()
    {
        if (this && !Game.IsFlyDragonToUnFog) UIPanel_MainPanel.Current?.FlyToButton(GetPrefabName!, Position2D, "Obj_DragonBookButton");
    }

    /// <summary>Who has just told its name says no hello any more. Of several only the last has more to say.</summary>
    void Greet()
    {
        if (this && !Selected && lastToSpeak == this) Shouts.Shout(SecondsUntilSeen > 0 ? ShoutCategoryID.Hatched : ShoutCategoryID.Hi, ShoutPrefabID.FloatingTextPro_ShoutYelloPurple, this);
    }

    protected override void Leaving(DeathReasonID reason, bool tellOthers)
    {
        if (HasJoined)
        {
            HideHarvestSign();
            if (MonsterState == MonsterStateID.Attack) StopAttacking();
            if (MonsterState == MonsterStateID.Harvest) StopHarvesting();
            if (MonsterState == MonsterStateID.Build) StopBuilding();
            if (MonsterState == MonsterStateID.WorkOn) StopWorkingOn();
        }
        base.Leaving(reason, tellOthers);
        Monsters.Remove(this);
        ActiveMonsters.Remove(this);
        BestBuilders.Remove(this);
        if (HasJoined && reason != DeathReasonID.UnSummoned) OwnedMonsterManager.Remove(this);
    }

    public static void Monster_SceneChangeCleanup()
    {
        Monsters.Clear();
        ActiveMonsters.Clear();
        BestBuilders.Clear();
        LoadingSleeperToHomeGuidMap.Clear();
        LoadingRelaxerToHomeGuidMap.Clear();
        (PausedByGuide, PauseMonsterUpdateByGuide, TotalDragonPower) = (false, false, 0);
    }
}
