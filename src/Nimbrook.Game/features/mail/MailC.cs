namespace Nimbrook;

/// <summary>What lies in the mailbox.</summary>
public sealed class MailC : SingletonClass<MailC>
{
    public readonly List<MailData> mailDataList = [];

    /// <summary>Messages about the weather in space are not counted.</summary>
    public int UnreadCount => mailDataList.Count(static mail => !mail.hasRead && mail.mailFrom != nameof(MailFromType.OuterSpaceControlMsg));

    /// <summary>Gifts that nobody has taken. They lie in a ship at home, wherever the player is. Whoever calls saves in the same step.</summary>
    public static void SendLocalCommonRewardMail(IReadOnlyList<GoodsData> goods, string sender, int days)
    {
        var things = goods.Where(static one => one.goodsType == GoodsType.Item && MatchObjectDefinition.ContainsKey(one.goodsName)).SelectMany(static one => Enumerable.Repeat(new ShipCollectData(one.goodsName, "", true), one.goodsCount)).ToList();
        if (things.Count > 0)
        {
            var ship = GoodsShipManager.Instance.CreateShipData(RewardFromType.Mail, GoodsShipType.World, generateSortOrderIdx: true, isGoldenBall: false);
            ship.CollectToOwnedLevel(Consts.LEVEL_HOME, things);
            GoodsShipManager.Instance.AddGoodsShipData(ship);
        }
        Globals.ClaimGoodsReward([.. goods.Where(static one => one.goodsType != GoodsType.Item)], RewardFromType.Mail, showTip: false);
    }
}
