/*
 * Shows the star fund as a list of cards, one for each row of GrowthConfig. The page makes the
 * cards and hands each its row; a card asks the fund for the row's state and shows a button or one
 * of two labels. Collecting goes from the card to the fund, which checks, pays and saves, and the
 * card then draws itself again.
 */
namespace Nimbrook;

/// <summary>What the stars pay.</summary>
public sealed class EventItem_LifeFund : EventItem
{
    public Node grid = null!;                   // filled by the template
    public Event_LifeFund_Card cardPrefab = null!;
    public Label stars = null!;                 // that the player has

    readonly List<Event_LifeFund_Card> cardItems = [];

    public override int Waiting => SaleManager.Instance.growthFund.Waiting;

    public override void Refresh()
    {
        stars.Text = $"{LevelDataManager.TotalStarsEarned}";
        while (cardItems.Count < GrowthFundDevelopment.GrowthConfig.Count) cardItems.Add(cardPrefab.Node.Copy(grid).Get<Event_LifeFund_Card>()!);
        // Cards from earlier calls are used again and only missing ones copied, so refreshing adds
        // no doubles.
        for (int i = 0; i < cardItems.Count; i++) cardItems[i].SetCardInfo(GrowthFundDevelopment.GrowthConfig[i]);
    }
}

/// <summary>So many stars, and what they pay.</summary>
public sealed class Event_LifeFund_Card : Component
{
    public Label starLabel = null!;             // filled by the template
    public List<Image> icons = [];
    public List<Label> counts = [];
    public Node collectBtn = null!, cantLabel = null!, collectedLabelGO = null!;

    GrowthFundData data = null!;

    public void SetCardInfo(GrowthFundData row)
    {
        data = row;
        Node.IsOn = true;
        starLabel.Text = LanguageManager.GetText("Sales/Stars").With(row.limitStar);
        // Icons and counts are pairs, so both lists need the same length. Spare pairs are hidden,
        // and rewards beyond the last icon are not shown.
        for (int i = 0; i < icons.Count; i++)
        {
            var reward = row.rewardList.ElementAtOrDefault(i);
            icons[i].Node.IsOn = counts[i].Node.IsOn = reward != null;
            if (reward == null) continue;

            icons[i].PictureName = Currencies.PictureOf(reward.currencyId);
            counts[i].Text = $"{reward.addNumer}";
        }
        var state = SaleManager.Instance.growthFund.GetIndexReceiveState(row.id);
        collectBtn.IsOn = state == ReceiveStateID.CanReceive;
        collectedLabelGO.IsOn = state == ReceiveStateID.Received;
        // Covers too few stars as well as an index that the fund doesn't know.
        cantLabel.IsOn = !collectBtn.IsOn && !collectedLabelGO.IsOn;
    }

    public void ClickCollectBtn()
    {
        SaleManager.Instance.growthFund.ReceiveGrowthFund(data.id);
        // Asks for the state anew, so a refused claim leaves the button as it was.
        SetCardInfo(data);
    }
}
