namespace Nimbrook;

// What is sold opens for nobody who has not asked for it: Odda puts one thing a day aside, and a card in her shop leads to it.
public sealed partial class AutoPanelC
{
    const int DaysWithoutOffers = 3;

    Action? aside;

    /// <summary>When it goes, by the server's clock.</summary>
    public DateTime AsideEnds { get; private set; }

    public bool HasAside => aside != null && AsideEnds > TimeC.Cn.Now;

    /// <summary>On the player's first days nobody speaks of what is sold.</summary>
    public static bool AreFirstDays => TimeC.Cn.Now < LocalDB.GetFirstLoginTime().AddDays(DaysWithoutOffers);

    /// <summary>Nothing on the first days, and then one thing a day, whatever it is.</summary>
    public static bool MayOfferToday => MayOffer && !AreFirstDays && Instance.CanShowToday(OpenTimesKey.Offer);

    /// <summary>Puts it aside until the player has looked, at most for today. False when there was something else today.</summary>
    /// <param name="ends">When it goes earlier.</param>
    public bool Offer(Action open, OpenTimesKey? kind = null, DateTime? ends = null)
    {
        if (!MayOfferToday) return false;

        AddOpenTimes(OpenTimesKey.Offer);
        if (kind is { } counted) AddOpenTimes(counted);
        var midnight = TimeC.Cn.Now.Date.AddDays(1);
        (aside, AsideEnds) = (open, ends < midnight ? ends.Value : midnight);
        return true;
    }

    /// <summary>It lay there before the game was closed.</summary>
    public void PutBack(Action open, DateTime ends) => (aside, AsideEnds) = (open, ends);

    /// <summary>The player has asked for it.</summary>
    public void OpenAside() => Once.Call(ref aside);
}
