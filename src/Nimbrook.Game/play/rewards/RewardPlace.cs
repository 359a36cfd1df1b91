namespace Nimbrook;

/// <summary>Where things that are given wait for the player: in a ball, until he comes and taps it. A <see cref="Letter"/> is such a place, too.</summary>
public record RewardPlace(string Id)
{
    /// <summary>Where the player is now, even when they were paid for. A panel in front of him may say otherwise.</summary>
    public static readonly RewardPlace Here = new("here"), HereAndHome = new("here and home");

    /// <summary>They wait for nothing and lie before him at once.</summary>
    public static readonly RewardPlace Board = new("board");

    public static readonly RewardPlace Home = new(Consts.LEVEL_HOME), Shore = new(Consts.LEVEL_ISLAND);

    /// <summary>The driftland that is there now or, when they are loose, comes next.</summary>
    public static readonly RewardPlace Event = new("event"), Festival = new("festival");

    /// <summary>How they come when the player does.</summary>
    public GoodsShipType ComesAs { get; private init; } = GoodsShipType.World;

    /// <summary>All in one orb, as what was earned on an islet.</summary>
    public RewardPlace InOrb => this with { ComesAs = GoodsShipType.Orb };

    /// <summary>They come down one after the other, without a tap.</summary>
    public RewardPlace Loose => this with { ComesAs = GoodsShipType.Loose };

    public bool IsElsewhere => this != Here && this != HereAndHome && this != Board;

    /// <summary>Under which they wait.</summary>
    public string LevelId => ComesAs == GoodsShipType.Loose ? Id : Id == Event.Id ? LevelManager.EventLevel : Id == Festival.Id ? LevelManager.FestivalLevel : Id;

    /// <summary>Whether what waits under this id is for the place where the player is.</summary>
    internal static bool IsHere(string id) =>
        id == Game.CurrentLevelID || id == Event.Id && Game.InACommonEventArea && LocalDB.curEventLevelId > 0 || id == Festival.Id && Game.InAFestivalArea && LocalDB.curFestivalLevelId > 0;
}
