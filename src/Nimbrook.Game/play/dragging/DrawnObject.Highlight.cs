namespace Nimbrook;

// The light on the land below it tells what can be done with it: merged, only moved, or nothing. At home all of its kind shine with it.
public partial class DrawnObject
{
    const string Selectable = "Highlight_SelectedObject", OfSameKind = "Highlight_PaleGreen", Immovable = "Highlight_Brown", OnlyMovable = "Highlight_Yellow";

    const float LightSeconds = 0.12f;
    const float BesideView = 0.3f;                      // of the screen, for when it scrolls

    static readonly Vector3 smallLight = new(0.4f, 0.4f, 1);   // as it comes and goes

    Node? m_highlight;

    public bool Highlighted => m_highlight;

    /// <summary>For a merge partner only its own light.</summary>
    public void HighlightGreen(bool forMatch = false)
    {
        if (Definition is not { } kind) return;

        RemoveHighlight(removeSameObjHightlight: !forMatch);
        if (!kind.Draggable) SetHighlight(Immovable);
        else if (kind.MatchRecipe == null && !IsJoker)
        {
            SetHighlight(OnlyMovable);
            if (Game.InAHomeArea && !HasTapsAvailable()) TomeTip.ShowGameTip(kind.IsLastOfChain ? "Tip_FullyGrown" : "Tip_NonMatchingObjects");
        }
        else
        {
            SetHighlight(Selectable);
            if (!forMatch) HighlightSameKind(isOn: true);
        }
    }

    public void RemoveHighlight(bool removeSameObjHightlight = false)
    {
        if (m_highlight)
        {
            Tween.Stop(m_highlight);
            Tween.Scale(m_highlight, smallLight, LightSeconds).With(Ease.InQuad);
            m_highlight.Destroy(afterSeconds: LightSeconds);
        }
        m_highlight = null;
        if (removeSameObjHightlight) HighlightSameKind(isOn: false);
    }

    void HighlightSameKind(bool isOn)
    {
        if (!Game.InAHomeArea || IsAMonster || Definition is not { MatchRecipe: not null } kind || !DrawnObjectLists.TryGetValue(kind, out var all)) return;

        foreach (var one in all)
            if (ReferenceEquals(one, this)) { }
            else if (!isOn) one.RemoveHighlight();
            else if (one.IsInView && one.IsInASelectableState()) one.SetHighlight(OfSameKind);
    }

    /// <summary>A large camp has thousands of things: the player looks for those that he can see.</summary>
    internal bool IsInView
    {
        get
        {
            if (Camera.Main.Alive() is not { } camera) return false;

            var at = camera.ToScreen(Position3D) / new Vector2(Screen.Width, Screen.Height);
            return at.X is > -BesideView and < 1 + BesideView && at.Y is > -BesideView and < 1 + BesideView;
        }
    }

    void SetHighlight(string family)
    {
        RemoveHighlight();
        if (!m_root) return;

        var light = RequiresCellPlacement ? LightUnder(family, Definition!.WidthInTiles, Definition.HeightInTiles) : Light(CircleOf(family));
        if (!light) return;

        m_highlight = new("Highlight", m_root) { Scale = smallLight };
        light.Attach(m_highlight, keepWorld: false);
        Tween.Scale(m_highlight, Vector3.One, LightSeconds).With(Ease.OutBack);
    }

    static string CircleOf(string family) => family is Selectable or OfSameKind ? "Highlight Circle" : $"Highlight Circle{family["Highlight".Length..]}1x1";

    /// <summary>One template for the whole rectangle or, for sizes without one, a light on each cell.</summary>
    static Node? LightUnder(string family, int width, int height)
    {
        if (Light($"{family}{width}x{height}") is { } whole) return whole;

        var all = new Node(family);
        for (int x = 0; x < width; x++)
            for (int y = 0; y < height; y++)
                if ((Light(family).Alive() ?? Light($"{family}1x1")) is { } one)
                {
                    one.Attach(all, keepWorld: false);
                    one.Position = new(Board.MapGridToWorld(x + 0.5f - width / 2f, y + 0.5f - height / 2f), 0);
                }
        return all;
    }

    static Node? Light(string template) => Assets.Has<Template>(template) ? Assets.Get<Template>(template)!.Create() : null;

    /// <summary>Shows for a moment where a tap has sent it.</summary>
    void AddGreenArrow(Vector2 point)
    {
        const float seconds = 0.25f;
        if (Light(PrefabDB.kPrefabName_GreenArrowDown) is not { } arrow) return;

        arrow.WorldPosition = new(point, GetProperZDepth());
        Tween.Scale(arrow, Vector3.UnitZ, seconds);
        arrow.Destroy(afterSeconds: seconds);
    }
}
