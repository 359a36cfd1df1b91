/*
 * Copies an icon for each possible thing of the current sale's first two groups into two grids,
 * one group to a grid.
 */
namespace Nimbrook;

/// <summary>What the surprises of the festival can be: a row for each.</summary>
public sealed class UIPanel_PrizePool : PopupUIBase
{
    // from the template
    public UICommonIconItem IconItemPrefab = null!;
    public Grid pos1Grid = null!, pos2Grid = null!;

    public override void InitPanel() => InitAsPopup();

    public override void OnRefresh()
    {
        // Without a sale, or with fewer than two groups, ElementAtOrDefault gives null, and Fill
        // then adds nothing to that row.
        var groups = UI_BillingGroup_Btn.BlackFridayBtn.blackFridayRewardItem?.Groups ?? [];
        Fill(pos1Grid, groups.ElementAtOrDefault(0));
        Fill(pos2Grid, groups.ElementAtOrDefault(1));
    }

    void Fill(Grid grid, string? group)
    {
        foreach (string thing in group == null ? [] : GroupLibData.Instance.GetGroupLibDataList(group).Where(MatchObjectDefinition.ContainsKey))
        {
            var icon = IconItemPrefab.Node.Copy(grid.Node).Get<UICommonIconItem>()!;
            icon.Node.IsOn = true;
            icon.InitIconAsync(thing, -1);
        }
        grid.Arrange();
    }
}
