namespace Nimbrook;

/// <summary>Where things that are given wait for the player: in a ball, until he comes and taps it. A <see cref="Letter"/> is such a place, too.</summary>
public record RewardPlace(string Id)
{
    /// <summary>Where the player is now, even when they were paid for.</summary>
    public static readonly RewardPlace Here = new("here"), HereAndHome = new("here and home");

    /// <summary>They wait for nothing and lie before him at once.</summary>
    public static readonly RewardPlace Board = new("board");

    public static readonly RewardPlace Home = new(Consts.LEVEL_HOME), Shore = new(Consts.LEVEL_ISLAND);

    /// <summary>The driftland that is there now or, when they are loose, comes next.</summary>
    public static readonly RewardPlace Event = new("event"), Festival = new("festival");

    /// <summary>For who says none. A level ends, and what was paid for or won there stays.</summary>
    public static RewardPlace For(RewardFromType from) => from switch
    {
        RewardFromType.Billing or RewardFromType.Subscription or RewardFromType.BringHomeReward => Home,
        RewardFromType.DemonIsland => Shore,
        RewardFromType.CommonEvent => Event,
        RewardFromType.FestivalEvent => Festival,
        _ => Here,
    };

    /// <summary>How they come when the player does.</summary>
    public GoodsShipType ComesAs { get; private init; } = GoodsShipType.World;

    /// <summary>All in one orb, as what was earned on an islet.</summary>
    public RewardPlace InOrb => this with { ComesAs = GoodsShipType.Orb };

    /// <summary>They come down one after the other, without a tap.</summary>
    public RewardPlace Loose => this with { ComesAs = GoodsShipType.Loose };

    /// <summary>The player sees them go there.</summary>
    public bool IsInSight => this == Here || this == HereAndHome || this == Home;

    /// <summary>Under which they wait.</summary>
    public string LevelId => ComesAs == GoodsShipType.Loose ? Id : Id == Event.Id ? LevelManager.EventLevel : Id == Festival.Id ? LevelManager.FestivalLevel : Id == Here.Id ? Present : Id;

    /// <summary>The same, where there may be two of them.</summary>
    internal string[] LevelIds => this != HereAndHome ? [LevelId] : Present == Home.Id ? [Present] : [Home.Id, Present];

    /// <summary>While the player is nowhere, what he is given comes home.</summary>
    static string Present => Game.InLevelOrHome ? Game.CurrentLevelID : Home.Id;

    /// <summary>Whether what waits under this id is for the place where the player is.</summary>
    internal static bool IsHere(string id) =>
        id == Game.CurrentLevelID || id == Event.Id && Game.InACommonEventArea && LocalDB.curEventLevelId > 0 || id == Festival.Id && Game.InAFestivalArea && LocalDB.curFestivalLevelId > 0;
}
