namespace Nimbrook;

/// <summary>The Rose Garden: each phase lifts a bank of clouds. A balloon waits beside the next one, and leaves when the last is gone.</summary>
public sealed class BeautyEventManager() : InLevelEvent(EventLevelID.Beauty, "Tip_Beauty_Balloon")
{
    const int Banks = 10;
    const string shipName = "Element_Beauty_AirShop", heartIconName = "Beauty_NewPlay_Icon", Bar = "Prefabs/Vexa/Event/Bar_Beauty";
    const float shipMoveSpeed = 0.6f, LeastSeconds = 0.5f, MostSeconds = 6, FarAway = 24, SecondsToLeave = 9, NextAlpha = 0.5f;

    static readonly Vector2 shipOffset = new(0.3f, 0.8f);

    DrawnObject? event_ship;
    Component_ProgressMeter? bar;

    public static BeautyEventManager Instance { get; } = new();

    protected override Node? Target => event_ship.Alive()?.m_root;

    public static Component_FogArea? GetEventFogAreaByLevel(int level) => level < Banks && Board.Exists ? Board.Instance.GetFogArea(FogGroupID.Event_A + level) : null;

    public override void OnEnterLevel()
    {
        event_ship = null;
        ItemTip.ShowItemTipsUnderFog();
        foreach (var thing in DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.EventItemWithIcon)) CreateHeartIcon(thing);
        KillEventFogs(currentLevel);
        if (!IsFull) CreateShipIfNeed();
    }

    protected override void Told()
    {
        KillEventFogs(currentLevel);
        if (event_ship) MoveEventShip();
    }

    /// <summary>The next one can be seen through.</summary>
    void KillEventFogs(int level)
    {
        for (int i = 0; i < Math.Min(level, Banks); i++) GetEventFogAreaByLevel(i).Alive()?.Unfog();
        foreach (var bank in GetEventFogAreaByLevel(level).Alive()?.Fog ?? [])
            if (bank.Alive()?.Node.Get<Sprite>() is { } cloud) cloud.Color = cloud.Color with { A = NextAlpha };
        ItemTip.RefreshAllTips();
    }

    void CreateShipIfNeed()
    {
        if (GetEventFogAreaByLevel(currentLevel) is not { } next || DrawnObject.Make(shipName) is not { } ship) return;

        event_ship = ship;
        ship.SetRootPosition(Beside(next));
        ship.Initialize();
        bar = Component_ProgressMeter.AddAbove(ship, Bar, 0);
        RefreshUI();
    }

    static Vector2 Beside(Component_FogArea area) => area.m_drawnObject.Position2D + shipOffset;

    void MoveEventShip()
    {
        var ship = event_ship!.m_root!;
        Tween.Stop(ship);
        if (GetEventFogAreaByLevel(currentLevel) is { } next)
        {
            var place = Beside(next);
            float seconds = Math.Clamp(Vector2.Distance(event_ship.Position2D, place) / shipMoveSpeed, LeastSeconds, MostSeconds);
            Tween.Move(ship, new(place, ship.WorldPosition.Z), seconds, world: true).With(Ease.InOutSine).After(LeastSeconds);
            LookAt(event_ship.Position2D - shipOffset);
            return;
        }

        CameraManager.Instance.Alive()?.MoveTo(event_ship.Position2D, SecondsOfCamera);
        foreach (var festling in Monster.ActiveMonsters) MonsterAnim.Play(festling, "happy");
        var leaving = event_ship;
        event_ship = null;
        Tween.MoveBy(ship, new(-FarAway / 3, FarAway, 0), SecondsToLeave).With(Ease.InSine).After(LeastSeconds).Then(() => leaving.Alive()?.DestroyDrawnObject(DeathReasonID.PurposeFulfilled));
    }

    /// <summary>Where roses grow.</summary>
    public void CreateHeartIcon(DrawnObject thing)
    {
        if (FFEventManager.Here != this || thing.Definition?.HasCategory(CategoryID.EventItemWithIcon) != true || thing.m_root.Alive() is not { } root || root.Child(heartIconName)) return;

        PrefabDB.Find(heartIconName).Alive()?.Create(root).Position = new(0.4f, 0.2f, -0.01f);
        thing.DeathComponent.Alive()?.RefreshLook();            // grey on hushed land, as the thing is
    }

    public override void RefreshUI() => Write(bar.Alive()?.OptionalLabel, bar.Alive()?.ProgressBarSlider);

    public static bool OpenRules()
    {
        if (UI_TutorManager.Instance.IsTutoring()) return false;

        UIManager.Instance.OpenUIPanel(Consts.Beauty_HeartRules);
        return true;
    }
}

public sealed partial class Component_OnTapBehavior
{
    public bool CustomCall_BeautyCurrencyTapped() => CountFor(BeautyEventManager.Instance);

    /// <summary>When that game is over, what grows there still gives light.</summary>
    bool CountFor(InLevelEvent game) => game.IsFull && FFEventManager.Here == game ? CustomCall_EventLevelPointsTapped() : FFEventManager.Count(m_owner, game);

    public bool CustomCall_BeautyAirshopTapped()
    {
        BeautyEventManager.OpenRules();
        return false;
    }

    /// <summary>The first tap explains it all, the others say it shortly.</summary>
    public bool CustomCall_BeautyFogTapped()
    {
        if (FFEventManager.Here != BeautyEventManager.Instance) return false;

        const string Explained = "BeautyFogExplained";
        if (LocalSaveManager.GetInt(Explained, 0) > 0) Toast.ShowTip("Event/Balloon1", InfoTextColorID.Yellow, Toast.TextTypeID.LocKey);
        else if (BeautyEventManager.OpenRules()) LocalSaveManager.SetInt(Explained, 1);
        return false;
    }

    public bool CustomCall_ItemtipTapped()
    {
        Toast.ShowTip("ClickItemtip", InfoTextColorID.Yellow, Toast.TextTypeID.LocKey);
        return false;
    }
}
