namespace Nimbrook;

public partial class DrawnObject
{
    public static event Action<DrawnObject>? OnObjectSpawn;

    public bool LoadedFromSave, WasDeadWhenSaved, MakeImmuneToDeathOnCreation;
    public bool DroppedFromInstanceLoot;                // it lay in a bubble, as a record of its own
    public bool isOriginalObjectInitialized;            // it was whole on the board once; saved

    bool isInitialized;

    /// <summary>Two nodes come above its own: the root is what the game moves, the other what idle animations move.</summary>
    protected override void OnCreated()
    {
        if (m_root) return;

        m_root = new(Node.Name) { WorldPosition = Node.WorldPosition };
        m_localPositionAnimTarget = new("PosAnimTarget", m_root);
        m_root.Attach(Node.Parent);
        Node.Attach(m_localPositionAnimTarget, keepWorld: false);
        Node.Position = Vector3.Zero;
        RememberRest();
    }

    protected override void OnStarted() => MainInitialization().Forget();

    public virtual Task MainInitialization()
    {
        Initialize();
        return Task.CompletedTask;
    }

    /// <summary>Makes it a member of the board: number, lists, goals. Once in its life.</summary>
    internal void Initialize()
    {
        if (isInitialized || Definition is not { } def) return;

        isInitialized = true;
        SetGuid();
        m_root!.Name = $"{def.PrefabName} [{m_guidString}]";
        if (MatchState is MatchStateID.Icon or MatchStateID.DrawOnly) return;
        if (!LoadedFromSave) FillUp(def);
        if (MatchState == MatchStateID.ForSaveData || CurrentLevel == null) return;
        if (OfferClaim.ChangesLand) OfferClaim.OnFailure(() => this.Alive()?.DestroyDrawnObject_Immediate());

        if (!def.RequiresCellPlacement && !MakeImmuneToDeathOnCreation && (!LoadedFromSave || WasDeadWhenSaved)) TryAddDeathComponents();
        if (LoadedFromSave) RefreshShrinkScaleFromTapOrHarvest();
        CustomCalls.OnCreated(this);
        AddToCategoryLists();
        if (!Game.Visiting) Init_TrySatisfyGoals();
        TryAddWinObjectParticles(def);
        TryAddLock();
        if (def.SpawnsObjects) Node.GetOrAdd<Component_Spawner>();
        if (!Game.Visiting) TryShowCreationDialog(def);
        UpdateZ(true);
        Joined();
        if (!Game.Visiting) OnObjectSpawn?.Invoke(this);
        if (!IsTemporary) isOriginalObjectInitialized = true;
    }

    /// <summary>It has just become a member of the board.</summary>
    protected virtual void Joined() => TryTrackNewDragonPower();

    /// <summary>What wins the level shines.</summary>
    void TryAddWinObjectParticles(MatchObjectDefinition def)
    {
        if (CurrentLevel!.Data?.LevelCompletion_PrefabName != def.PrefabName) return;

        AttachParticles(PrefabDB.kPrefabName_Particles_WinObjectParticles, zPush: -0.5f);
        if (!LoadedFromSave) AudioPlayer.PlaySound("SFX_MakeWinMatch");
    }

    /// <summary>
    /// What comes onto the board in play counts as made, but not what a merge gives back. What is there counts as had in any case.
    /// It is found before it counts: the tasks that it sets off must not have been done by it already.
    /// </summary>
    void Init_TrySatisfyGoals()
    {
        if (CurrentLevel!.LoadComplete && !Dead) Features.Run(static feature => feature.Awake, this);
        bool isNew = !LoadedFromSave || DroppedFromInstanceLoot || Game.InAHomeArea && HasCategory(CategoryID.Wonders);
        if (isNew && !IsLeftoverFromMatch && CurrentLevel!.LoadComplete) GameActionHandler.RegisterAction(GameActionTypeID.Create, this);
        else GoalManager.Instance.HaveObjects(this);
        MyGame.Task.GameTaskHandler.TryTriggerAction(GameActionTypeID.Have, Definition);
    }
}
