namespace Nimbrook;

public static partial class Features
{
    static Feature MistOfShore() => new()
    {
        MistKey = ShoreMist.Over,
        Gallery = [new("UIPanel_DemonIsland_CloudLockInfo", static () => UIPanel_DemonIsland_CloudLockInfo.Open("DI_A_StormPort_4"))],
        Tools = [new("lift the next mist of the shore", ShoreMist.LiftNextOnShore)],
    };
}
