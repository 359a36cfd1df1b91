namespace Nimbrook;

/// <summary>Stands beside a sign in the mist and shows what lies behind it. A tap on a picture says what it is.</summary>
public sealed class UI_FogUnlockPack : Component
{
    public Sprite[] spriteList = [];                    // pictures of things, from the left

    public void SetFogUnlockInfo(FogUnlockPackConfigData? data)
    {
        string[] names = data?.iconName.Split(',') ?? [];
        var gifts = GoodsData.GetGoodsData(data?.rewards ?? "");
        for (int i = 0; i < spriteList.Length; i++)
        {
            spriteList[i].Picture = i < names.Length && names[i] != "" ? Assets.Get<Picture>(names[i]) : null;
            if (i < gifts.Count) SayWhenTapped(spriteList[i].Node, gifts[i]);
        }
    }

    static void SayWhenTapped(Node picture, GoodsData gift) => picture.On().Tapped = _ =>
    {
        if (MatchObjectDefinition.GetDefinition(gift.goodsName) is { } kind) UIManager.ShowUIFloatingText(gift.goodsCount > 1 ? $"{kind.Name} ×{gift.goodsCount}" : kind.Name);
    };
}
