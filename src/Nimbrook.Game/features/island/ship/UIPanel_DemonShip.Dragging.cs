namespace Nimbrook;

// Between land and deck. The thing in the hand belongs to the land until it is dropped on the deck, and the other way round.
public sealed partial class UIPanel_DemonShip
{
    const float DimmedAlpha = 0.5f, SecondsOfTip = 1.2f, SecondsToGrow = 0.3f, ShareOfDeck = 0.25f;

    readonly List<(Drawing Drawing, Color Before)> dimmed = [];
    Routine? telling;
    DrawnObject? inHand;

    public MetaCell? CameFrom { get; private set; }
    public DrawnObject? Unloaded { get; internal set; }

    /// <summary>What may not board stands back, so that the rest stands out.</summary>
    void SetAllDrawnObjectHalfAlphaAndShowLoot()
    {
        BrightenOthers();
        var found = new List<Drawing>();
        foreach (var thing in DrawnObject.GetAllDrawnObjects())
        {
            if (thing is not { Dead: false, InFog: false, m_root: { } root } || thing.MatchState is MatchStateID.Icon or MatchStateID.DrawOnly) continue;

            thing.UpdateShowLoot();
            thing.TryRemoveTapArrow();
            if (thing.Definition is null || Boat.CanMoveToDemonShip(thing.Definition, Game.InDemonIsland)) continue;

            found.Clear();
            root.AllBelow(found, hidden: true);
            foreach (var drawing in found)
            {
                dimmed.Add((drawing, drawing.Color));
                drawing.Color = drawing.Color with { A = drawing.Color.A * DimmedAlpha };
            }
        }
    }

    /// <summary>In the middle of what the deck leaves free.</summary>
    void ShowNearestCargo()
    {
        if (ShipKeeper.Here.Alive() is not { } keeper) return;

        var mayCome = DrawnObject.GetAllDrawnObjects().Where(thing => thing is { Dead: false, InFog: false, Idle: true } && Boat.CanMoveToDemonShip(thing.Definition, Game.InDemonIsland));
        if (mayCome.MinBy(thing => Vector2.DistanceSquared(thing.Position2D, keeper.Deck)) is { } nearest) CameraManager.Instance.SwoopTo(nearest.Position2D, 0, 0, (int)(Screen.Height * ShareOfDeck), 0);
    }

    void BrightenOthers()
    {
        if (dimmed.Count == 0) return;

        foreach (var (drawing, before) in dimmed)
            if (drawing) drawing.Color = before;
        dimmed.Clear();
        foreach (var thing in DrawnObject.GetAllDrawnObjects())
            if (thing is { Dead: false, InFog: false, MatchState: not (MatchStateID.Icon or MatchStateID.DrawOnly) }) thing.UpdateShowLoot();
    }

    /// <summary>A hand shows how it is done, until the player does it.</summary>
    public void ShowDragAnim() => dragAnim.IsOn = true;

    public bool InPackDragArea(Vector2 screen)
    {
        if (GuiManager.UICamera is not { } own) return false;

        Vector2 at = Globals.Vec2(own.ToWorld(screen)), min = Globals.Vec2(dragPackItemWidget.Bounds.Min), max = Globals.Vec2(dragPackItemWidget.Bounds.Max);
        return at.X > min.X && at.X < max.X && at.Y > min.Y && at.Y < max.Y;
    }

    public bool MayCome(MatchObjectDefinition? kind) => Boat.CanMoveToDemonShip(kind, Game.InDemonIsland);

    public bool Follow(DrawnObject thing)
    {
        if (inHand != thing) (inHand, CameFrom) = (thing, thing.m_metaCell);
        dragAnim.IsOn = false;
        bool isOver = InPackDragArea(InputManager.MouseFingerPosition);
        DragTip.IsOn = !isOver;
        CameraManager.Instance.IsForbidEdgeScrolling = isOver;
        if (isOver) RefreshUIItemOnDragPackItemPanel(thing.Definition!.PrefabName);
        else RemoveUIItemOnDragPackItemPanel();
        return isOver;
    }

    public bool TryTake(DrawnObject thing)
    {
        EndDrag();
        if (!InPackDragArea(InputManager.MouseFingerPosition)) return false;
        if (Boat.IsShipFull(Game.InDemonIsland))
        {
            ItemsFullDragArea();
            return false;
        }
        if (!Boat.AddItemToShip(thing)) return false;

        AudioPlayer.PlaySound("get_ingredients");
        ShowTip(DragSuccessTip);
        RefreshPackItemUI();
        Teach(TutorStep.Tip_DemonIsland_DemonShip2);
        return true;
    }

    void EndDrag()
    {
        RemoveUIItemOnDragPackItemPanel();
        DragTip.IsOn = false;
        inHand = null;
        if (CameraManager.Instance) CameraManager.Instance.IsForbidEdgeScrolling = false;
    }

    public void ItemsFullDragArea() => ShowTip(DragFullTip);

    /// <summary>For a moment, in place of another one.</summary>
    void ShowTip(Node? tip)
    {
        telling?.Stop();
        (DragTip.IsOn, DragSuccessTip.IsOn, DragFullTip.IsOn) = (false, false, false);
        if (tip != null) telling = Run(ShowForAMoment(tip));
    }

    static IEnumerator<Wait> ShowForAMoment(Node tip)
    {
        tip.IsOn = true;
        tip.Scale = Vector3.UnitZ;
        Tween.Scale(tip, Vector3.One, SecondsToGrow).With(Ease.OutBack);
        yield return Wait.Seconds(SecondsOfTip);

        tip.IsOn = false;
    }

    /// <summary>A picture of it under the finger, in front of the deck.</summary>
    public void RefreshUIItemOnDragPackItemPanel(string name)
    {
        var icon = dragPackItemPanelDrawnObjectIcon;
        icon.Node.IsOn = true;
        icon.Show(name);
        icon.Node.WorldPosition = new(GuiManager.GetUIPositionOfWorld(InputManager.MouseFingerPositionWorldSpace), icon.Node.WorldPosition.Z);
    }

    public void RemoveUIItemOnDragPackItemPanel() => dragPackItemPanelDrawnObjectIcon.Node.IsOn = false;

    /// <summary>From its place on the deck: back to the land where it was let go, else it stays aboard.</summary>
    internal void PutBack(string name)
    {
        RemoveUIItemOnDragPackItemPanel();
        if (!InPackDragArea(InputManager.MouseFingerPosition) && !Boat.RemoveItemFromShip(name, InputManager.MouseFingerPositionWorldSpace))
            UIManager.ShowUIFloatingText(LanguageManager.GetText("Script/Info_NotEnoughSpace"));
        RefreshPackItemUI();
    }
}

/// <summary>One place on the boat. What lies there can be dragged back to the land.</summary>
public sealed class UI_DemonShip_Item : Component
{
    const float AlphaInHand = 0.4f;

    // filled by the template
    public Component_Vexa_DrawnObjectIcon icon = null!;
    public Widget slot = null!;

    string showPrefabName = "";
    bool IsDraging;
    UIPanel_DemonShip panel = null!;

    public void SetItemInfo(string name, UIPanel_DemonShip panel)
    {
        this.panel = panel;
        showPrefabName = DemonShipManager.IsKnown(name) ? name : "";
        IsDraging = false;
        icon.Node.IsOn = showPrefabName != "";
        icon.Show(showPrefabName);
        slot.Alpha = 1;
        slot.Node.On().Dragged = showPrefabName == "" ? null : (_, _) => Drag();
        slot.Node.On().Pressed = (_, isDown) => { if (!isDown) Release(); };
    }

    void Drag()
    {
        IsDraging = true;
        slot.Alpha = AlphaInHand;
        panel.RefreshUIItemOnDragPackItemPanel(showPrefabName);
    }

    void Release()
    {
        if (!IsDraging) return;

        IsDraging = false;
        panel.PutBack(showPrefabName);
    }
}
