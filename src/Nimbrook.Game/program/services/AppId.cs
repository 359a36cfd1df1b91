namespace Nimbrook;

/// <summary>The editions and channels by their application ids, in an order that switches rely on.</summary>
public enum AppId
{
    WeixinMini = 1001, Official, Ios, Douyin, TapTap, Oppo, Huawei, Xiaomi, Vivo, Tmgp, Aligame, Bilibili, Hykb, M4399, Honor, Yofun, Thunder,
    QQ = 1101,
    Web = 1201,
    None = 99999,
}
