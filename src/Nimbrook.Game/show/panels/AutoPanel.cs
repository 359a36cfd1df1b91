namespace Nimbrook;

/// <summary>When the game thinks of opening a panel by itself.</summary>
public enum AutoPanelMoment
{
    Home,           // the player has come to the camp, or back to his computer
    Event,          // … to the level of an event
    FifthMerge,     // of the day, in the camp
    Creation,       // something new has come into the camp
}

/// <summary>
/// What a feature looks at in such a moment. It asks its own conditions and hands what it wants to show to <see cref="AutoPanelC.SetAutoQueue"/>.
/// At home gifts come first; for what is sold, from order 60 on, this is only the moment to begin: it opens for whoever asks for it. News stands on the board.
/// </summary>
public sealed record AutoPanel(AutoPanelMoment When, int Order, Action Check)
{
    public bool IsFree { get; init; }       // also where nothing can be bought
}

/// <summary>Panels that show only so often a day. Stored by number.</summary>
public enum OpenTimesKey
{
    UIPanelFreeRewards, PrimaryPack, MergeChallengeRush, MonthlyCard, Subscription, LuckyPack, InfinityPack, LimitCumulativePack, ThreeChooseOnePack,
    EventEndPack, FestivalEndPack, CumulativePayment, SevenDayTask, SevenDayPack, PackCenter,
    Offer,                              // anything that is sold
    Trade,                              // Odda's, when all that she wants is there
}
