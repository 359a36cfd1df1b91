using System.Text.Json.Serialization;

namespace Nimbrook;

public sealed class MysteryBoxConfig
{
    public string openTime = "", endTime = "";
    public List<RewardData> poolsList = [];             // their order matters for every draw
}

/// <summary>One thing that can be in a box.</summary>
public sealed class RewardData
{
    public int id, weight, rarity;                      // rarity 0 to 4
    public string rewardStr = "";
    public bool isSpReward;                             // one of these comes with every ten draws

    [JsonIgnore] public GoodsData reward => GoodsData.GetGoodsData(rewardStr).FirstOrDefault() ?? new(GoodsType.None, "", 0);
}

public sealed class MysteryBoxTicketPackConfig
{
    public List<MysteryBoxTicketData> ticketDataList = [];
}

public sealed class MysteryBoxTicketData
{
    public int gemNum, ticketNum, billingID, limitTime; // limitTime 0: as often as wanted
}
