namespace Nimbrook;

/// <summary>Stands beside a sign in the mist and shows what lies behind it.</summary>
public sealed class UI_FogUnlockPack : Component
{
    public Sprite[] spriteList = [];                    // pictures of things, from the left

    public void SetFogUnlockInfo(FogUnlockPackConfigData? data)
    {
        string[] names = data?.iconName.Split(',') ?? [];
        for (int i = 0; i < spriteList.Length; i++) spriteList[i].Picture = i < names.Length && names[i] != "" ? Assets.Get<Picture>(names[i]) : null;
    }
}
