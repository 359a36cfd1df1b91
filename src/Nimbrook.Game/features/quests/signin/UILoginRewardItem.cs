namespace Nimbrook;

/// <summary>One day with its gift.</summary>
public sealed class UILoginRewardItem : Component
{
    public Component_Vexa_VideoReward_Item_DrawnObject iconItem = null!;
    public Node currentDayObj = null!, receivedDayObj = null!;
    public Node? missedDayObj;
    public Label dayLabel = null!;

    LoginTrack track = null!;
    int day;

    public void SetInfo(LoginTrack track, int day)
    {
        (this.track, this.day, Node.IsOn) = (track, day, true);
        dayLabel.Text = track.IsWeek ? LanguageManager.GetText("UI/DayCount").With(day) : $"{day}";
        iconItem.SetInfoItem(track.GiftOf(day));
        Refresh();
    }

    public void Refresh()
    {
        currentDayObj.IsOn = day == track.Today && track.HasGift;
        receivedDayObj.IsOn = track.IsTaken(day);
        missedDayObj.Alive()?.IsOn = track.IsMissed(day);
    }

    public void OnClaimMissedReward()
    {
        Node.Above<Component_Vexa_FreeRewards>()!.GivesFrom = [iconItem];       // where it lies flies what is bought back
        UIManager.Show(new UIPanelData_Reissue(day), hideOpenUI: false);
    }
}
