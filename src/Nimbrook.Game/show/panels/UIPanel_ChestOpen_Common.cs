namespace Nimbrook;

/// <summary>What a chest may hold: one of each kind, or all there is. The row rolls by once, so that nobody misses its end.</summary>
public sealed class UIPanel_ChestOpen_Common : PopupUIBase
{
    const float SecondsBeforeRolling = 0.2f, SecondsAtEnd = 0.5f;

    public UICommonIconItem cloneItem = null!;          // filled by the template
    public Grid mayDropGrid = null!;
    public ScrollView scrollView = null!;

    readonly List<UICommonIconItem> mayDropIcons = [];

    Routine? rolling;

    public override void InitPanel()
    {
        InitAsPopup();
        cloneItem.Node.IsOn = false;
    }

    public override void OnRefresh() => rolling = Run(XScrollAnimation());
    public override void OnHideEnd() => rolling?.Stop();

    IEnumerator<Wait> XScrollAnimation()
    {
        yield return Wait.Seconds(SecondsBeforeRolling);
        UIGlobal.ScrollViewMoveToValueWithSpring(scrollView, 1, -1);
        yield return Wait.Seconds(SecondsAtEnd);
        UIGlobal.ScrollViewMoveToValueWithSpring(scrollView, 0, -1);
    }

    public void UpdatePool(IReadOnlyList<RewardItemSystem.RewardID> groupData, bool allowRepeat)
    {
        foreach (var icon in mayDropIcons) icon.Node.Destroy();
        mayDropIcons.Clear();
        foreach (var thing in Shown(groupData, allowRepeat))
        {
            var icon = cloneItem.Node.Copy(mayDropGrid.Node).Get<UICommonIconItem>()!;
            icon.Node.IsOn = true;
            icon.InitIconAsync(thing.name, thing.count);
            mayDropIcons.Add(icon);
        }
        mayDropGrid.Arrange();
    }

    /// <summary>Only things of the world; unless repeats are wanted, the first of each category.</summary>
    internal static IEnumerable<RewardItemSystem.RewardID> Shown(IReadOnlyList<RewardItemSystem.RewardID> groupData, bool allowRepeat)
    {
        var shown = new HashSet<CategoryID>();
        foreach (var thing in groupData)
        {
            if (thing is not { type: "Item", name: not "" } || MatchObjectDefinition.GetDefinition(thing.name) is not { } kind) continue;
            if (!allowRepeat && kind.Categories.Exists(shown.Contains)) continue;

            shown.UnionWith(kind.Categories);
            yield return thing;
        }
    }
}
