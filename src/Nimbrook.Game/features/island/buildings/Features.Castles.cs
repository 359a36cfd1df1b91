namespace Nimbrook;

public static partial class Features
{
    const string FirstCastle = "DI_A_StormPort_Max", FirstCastleSite = "DI_A_StormPort_Max_Build", PieceOfCastle = "DI_A_StormPort_7";

    static Feature Castles() => new()
    {
        Goals = HarbourWish.Goals,
        PlaceBegun = HarbourWish.Look,
        Tools =
        [
            new("a castle site with its pieces", static () => Lay([FirstCastleSite, PieceOfCastle, PieceOfCastle, PieceOfCastle, PieceOfCastle])),
            new("a castle with pieces to eat", static () => Lay([FirstCastle, PieceOfCastle, PieceOfCastle, "DI_A_StormPort_6", "DI_A_StormPort_3_Build"])),
        ],
        Gallery =
        [
            new("UIPanel_Castle", static () => { if (DrawnObject.CreateIcon_ForInWorld(FirstCastle).Result is CastleObject castle) UIPanel_Castle.Open(castle); }),
            new("UIPanel_CastleNewLevel", static () => { if (DrawnObject.CreateIcon_ForInWorld(FirstCastle).Result is CastleObject castle) UIPanel_CastleNewLevel.Open(castle); }),
            new("UIPanel_CastleUpgrade", static () => UIPanel_CastleUpgrade.Open(FirstCastle)),
            new("UIPanel_Rules_UpgradeCastle", static () => UIPanel_Tip_Castle.Open(MatchObjectDefinition.GetDefinition(FirstCastle)!)),
            new("UIPanel_Tip_CastleReward", static () => { if (DrawnObject.CreateIcon_ForInWorld(FirstCastle).Result is CastleObject castle) UIPanel_Tip_CastleReward.Open(castle); }),
            new("UIPanel_Rules_CreatCastle", static () => UIPanel_Tip_CreatCastle.Open(MatchObjectDefinition.GetDefinition(FirstCastleSite)!)),
        ],
    };

    static void Lay(string[] things)
    {
        foreach (string name in things) DrawnObject.CreateInFreeCell(name).Forget();
    }
}
