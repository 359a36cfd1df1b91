namespace Nimbrook;

// Before it is dropped, its partners show what would merge, and a number how many.
public partial class DrawnObject
{
    const string MergeTipTemplate = "Prefabs/WorldUI/SceneWorldUITitle_MergeTipNum";

    Node? mergeTip;
    FloatingText? onlyMerge5Tip;

    void AddVisualsAsAMatchPartner(DrawnObject master)
    {
        HighlightGreen(forMatch: true);
        ObjectAnim.PlayPotentialMatch(master, this, master.m_targetMetaCell);
    }

    /// <summary>Three eggs where only fives are wanted, or three wish eggs.</summary>
    void SayWhyNot(MergeGroup group)
    {
        if (group.Others.Length < EnoughPartners) return;

        if (group.Kind is { IsSoulEgg: true, MatchRecipe: null }) ShowTip("UI/SoulEggMergeTips", InfoTextColorID.Yellow);
        else if (group.Kind is { Matchable: true } && !onlyMerge5Tip) onlyMerge5Tip = ShowTip("UI/MergeTips/OnlyMerge5", InfoTextColorID.Red);
    }

    FloatingText? ShowTip(string key, InfoTextColorID color) => FloatingText.CreateInfoText(LanguageManager.GetText(key), color, this);

    /// <summary>Those that only touch the place at a corner do not merge there. When they nearly would, they lean over to it.</summary>
    void LetCornersLean(MetaCell place)
    {
        if (Definition?.MatchRecipe == null || place.Cells.Length > 1) return;

        var near = new HashSet<DrawnObject>();
        var corners = new List<DrawnObject>();
        for (int x = -1; x <= 1; x++)
            for (int y = -1; y <= 1; y++)
            {
                if (x == 0 && y == 0 || Board.Instance.GetCell(place.Anchor.m_xIndex + x, place.Anchor.m_yIndex + y) is not { Fogged: false } cell || Like(cell) is not { } like) continue;

                near.Add(like);
                foreach (var beside in (Cell?[])[cell.m_left, cell.m_right, cell.m_up, cell.m_down])
                    if (Like(beside) is { } next) near.Add(next);
                if (x != 0 && y != 0) corners.Add(like);
            }
        if (near.Count >= EnoughPartners) corners.ForEach(like => ObjectAnim.PlayAlmostMatch(like, place.Center));

        DrawnObject? Like(Cell? cell) => cell.Alive()?.m_occupant is { Idle: true } other && !ReferenceEquals(other, this) && ReferenceEquals(other.Definition, Definition) ? other : null;
    }

    void SetMergeTip(int count)
    {
        if (!mergeTip && Assets.Has<Template>(MergeTipTemplate)) mergeTip = Assets.Get<Template>(MergeTipTemplate)!.Create(m_root);
        if (mergeTip && mergeTip.Get<WorldUI_MergeTipNum>() is { } tip) tip.SetInfo(count);
    }

    void DestroyMergeTipNumObj()
    {
        mergeTip.Alive()?.Destroy();
        mergeTip = null;
    }
}
