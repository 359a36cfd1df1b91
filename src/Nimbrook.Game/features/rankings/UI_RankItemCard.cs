namespace Nimbrook;

/// <summary>Somebody's line on a board. A tap shows his card.</summary>
public sealed class UI_RankItemCard : Component
{
    public Node _rankBgSelf = null!;
    public Label _rankLabel = null!, _playerName = null!, _rankScore = null!;
    public Component_Vexa_CampProfilePic _playerAvatar = null!;
    public List<UICommonIconItem> gifts = [];
    public Node? visitCampBtn;

    RankData? shown;

    public void SetBaseInfo(RankData row, string points, IReadOnlyList<GoodsData>? goods, bool leadsToCamp = false)
    {
        shown = row;
        visitCampBtn.Alive()?.IsOn = leadsToCamp && !row.IsSelf && !row.IsMadeUp && WayNextDoor != null;
        _rankBgSelf.IsOn = row.IsSelf;
        (_rankLabel.Text, _playerName.Text, _rankScore.Text) = ($"{row.Rank}", row.UserName, points);
        _playerAvatar.Init(row.AvatarUrl);
        for (int i = 0; i < gifts.Count; i++)
        {
            var gift = goods?.ElementAtOrDefault(i);
            gifts[i].Node.IsOn = gift != null;
            if (gift != null) gifts[i].InitIconAsync(gift.IconName, gift.goodsCount > 1 ? gift.goodsCount : 0);
        }
        Node.On().Tapped = row.IsMadeUp ? null : _ => UIManager.Show(new ProfileModalDefinition(true, row.Uid, row.UserName, row.AvatarUrl), UILayer.Normal);
    }

    static Action<string>? WayNextDoor => Array.Find(Features.All, static feature => feature.Visit != null)?.Visit;

    public void VisitCamp()
    {
        QmAnalyticsHelper.TrackEvent("visit_garden_remain", "click_leaderboard_garden,1");
        WayNextDoor!(shown!.Uid);
    }
}
