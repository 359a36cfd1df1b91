using System.Text.Json.Serialization;

namespace Nimbrook;

public static partial class Features
{
    static Feature Bag() => new()
    {
        ReadMarks = ItemBagManager.Instance.InitItemBagData,
        Records = [new("bag", ItemBagManager.Instance.InitItemBagData)],
        Json = BagJson.Default,
        GameReloaded = ItemBagManager.Instance.InitItemBagData,
        Buttons =
        [
            new("itemBag")
            {
                Tapped = static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_ItemBag),
                Shows = static _ => ItemBagManager.IsOpenFunction && ItemBagManager.Instance.Entries.Count > 0,
            },
        ],
        EverySecond = ItemBagManager.Instance.EverySecond,
        Gallery =
        [
            new("UIPanel_ItemBag", static () =>
            {
                string[] balls = ["Dragon_River_0,1", "Dreamflower_3,3;Stone_1_Root,2;Magic_Coin_2_Root,1", "Fruit_Cherries,5", "Shell_4,2", "Magic_Coin_3_Root,2", "Mushroom_2,3"];
                LocalSaveManager.SetString("ItemBagDocument", QmJson.Serialize(balls.Select(static (text, day) => new ItemBagData
                {
                    itemList = GoodsData.GetGoodsData(text), guid = text, endTime = TimeC.Cn.Now.AddDays(1.5 + 2 * day).ToString(Consts.TimeFormat_second),
                })));
                ItemBagManager.Instance.InitItemBagData();
                UIManager.Show(Consts.UIPanel_ItemBag);
            }),
        ],
    };
}

[JsonSourceGenerationOptions(IncludeFields = true, GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(List<ItemBagData>))]
sealed partial class BagJson : JsonSerializerContext;
