namespace Nimbrook;

/// <summary>What a task brings: a currency or a thing, and how much of it.</summary>
public sealed class UI_TaskReward : Component
{
    public Image currency = null!;
    public Component_Vexa_DrawnObjectIcon thing = null!;
    public Label? amount;

    public void Show(Goal task)
    {
        var reward = GoodsData.GetGoodsData(task.RewardPrefabName).FirstOrDefault();
        Node.IsOn = reward != null;
        if (reward == null) return;

        currency.PictureName = reward.goodsType switch { GoodsType.Emblems => "icon_coin", GoodsType.Premium => "icon_gem", _ => "" };
        thing.Show(currency.PictureName == "" ? reward.goodsName : "");
        amount.Alive()?.Text = $"{reward.goodsCount}";
    }
}
