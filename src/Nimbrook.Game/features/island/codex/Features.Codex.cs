namespace Nimbrook;

public static partial class Features
{
    static Feature CodexOfShore() => new()
    {
        Gallery =
        [
            new("UIPanel_Discovery_Island", static () =>
            {
                foreach (string found in (string[])["DI_A_StormPort_1", "DI_A_StormPort_2", "DI_A_StormPort_3"]) MatchObjectDefinition.GetDefinition(found)!.m_islandDiscoveryState = DiscoveryItemStateID.Discovered;
                UIPanel_Discovery_new.Open(MatchObjectDefinition.GetDefinition("DI_A_StormPort_1"));
            }, Consts.LEVEL_ISLAND),
        ],
    };
}
