namespace Nimbrook;

/// <summary>All wonders of one kind, those first that somebody has found.</summary>
public sealed class UI_EditProfile_List : Component
{
    const float HeadHeight = 60, LineHeight = 128;
    const int PerLine = 7;

    public Label number = null!;
    public Node grid = null!;
    public UI_EditProfile_Item cell = null!;

    /// <param name="countOf">0 for one that was not found.</param>
    public void Show(CategoryID category, Func<MatchObjectDefinition, int> countOf)
    {
        var kinds = MatchObjectDefinition.GetDefinitionsForCategories([$"{category}"]).Select(kind => (Kind: kind, Count: countOf(kind))).OrderByDescending(static one => one.Count > 0).ToList();
        Node.IsOn = kinds.Count > 0;
        number.Text = $"{kinds.Count(static one => one.Count > 0)} / {kinds.Count}";
        Node.Get<Widget>()!.Size = Node.Get<Widget>()!.Size with { Y = HeadHeight + LineHeight * ((kinds.Count + PerLine - 1) / PerLine) };
        foreach (var old in grid.Children.ToArray()) old.Destroy();
        foreach (var (kind, count) in kinds)
        {
            var made = cell.Node.Copy(grid).Get<UI_EditProfile_Item>()!;
            made.Node.IsOn = true;
            made.Show(kind, count);
        }
    }
}

/// <summary>A wonder that somebody has found, or might find.</summary>
public sealed class UI_EditProfile_Item : Component
{
    public UICommonIconItem commonIconItem = null!;
    public Node bg_Mask = null!;

    public void Show(MatchObjectDefinition kind, int count)
    {
        bg_Mask.IsOn = count == 0;
        if (count > 0) commonIconItem.InitIconAsync(kind.PrefabName, count > 1 ? count : 0);
        else commonIconItem.DisableClickOnInfo();
        bg_Mask.On().Tapped = _ =>
        {
            if (kind.HasCategory(CategoryID.castle)) Features.Run(static feature => feature.ShowWonder, kind);      // it is built, not found: one can prepare for it
            else UIManager.ShowUIFloatingText(LanguageManager.GetText("Profile/NotFound"), UILayer.Tip);
        };
    }
}
