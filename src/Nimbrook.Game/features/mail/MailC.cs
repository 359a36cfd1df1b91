namespace Nimbrook;

/// <summary>What lies in the mailbox.</summary>
public sealed class MailC : SingletonClass<MailC>
{
    public readonly List<MailData> mailDataList = [];

    /// <summary>Messages about the weather in space are not counted.</summary>
    public int UnreadCount => mailDataList.Count(static mail => !mail.hasRead && mail.mailFrom != nameof(MailFromType.OuterSpaceControlMsg));

    /// <summary>Rewards that somebody cannot give at once.</summary>
    public static void SendLocalCommonRewardMail(IReadOnlyList<RewardItemSystem.RewardID> list, string from, int day) =>
        SendLocalCommonRewardMail([.. list.Select(static reward => reward.ToGoods())], from, day);

    /// <summary>There is no mailbox yet: currencies come at once, things into a ship in the camp. They are the player's when this returns.</summary>
    /// <param name="from">What the mail says.</param>
    /// <param name="day">How long it can be read.</param>
    public static void SendLocalCommonRewardMail(IReadOnlyList<GoodsData> goodsList, string from, int day)
    {
        if (goodsList.Count == 0) return;
        if (!OfferClaim.Run(Give)) Give();      // the next save writes it

        Toast.ShowTip(LanguageManager.GetText("Mail/WaitsAtHome").Replace("{0}", from), InfoTextColorID.Green, Toast.TextTypeID.Text);

        void Give()
        {
            var things = goodsList.ToLookup(static goods => goods.goodsType == GoodsType.Item);
            Globals.ClaimGoodsReward([.. things[false]], RewardFromType.Mail, showTip: false);
            GoodsShipManager.Instance.SendHome(RewardFromType.Mail, [.. things[true].SelectMany(static goods => Enumerable.Repeat(new ShipCollectData(goods.goodsName, "", true), Math.Max(0, goods.goodsCount)))]);
        }
    }
}
