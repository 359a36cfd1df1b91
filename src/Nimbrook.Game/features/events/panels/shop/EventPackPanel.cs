namespace Nimbrook;

/// <summary>Packs of one kind side by side, and below them what whoever buys them all gets.</summary>
public abstract class EventPackPanel : PackPanel
{
    public UI_EventPackCard[] cards = [];                               // from the template, in the order of the packs

    EventArea area = EventArea.Event;

    protected abstract string Kind { get; }
    protected override bool IsOffered => EventArea.Here == area && EventPacks.IsOffered(area, Kind);
    protected override DateTime Ends => TimeC.Cn.FromUnixTime(area.End);

    public override void OnShowBegin()
    {
        if (EventArea.Here is not { } here) { ClickCloseBtnEvent(); return; }

        area = here;
        foreach (var (card, pack) in cards.Zip(EventPacks.Of(area, Kind))) card.Show(this, area, pack);
        base.OnShowBegin();
    }

    protected override void Refresh()
    {
        foreach (var card in cards) card.Refresh();
    }

    internal void Take(EventPack pack, params Node[] from)
    {
        if (pack.BillingId > 0)
        {
            if (EventPacks.TimesLeft(area, pack) <= 0) return;

            EventPacks.NoteOrder(area, pack.BillingId);
            Buy(pack.BillingId, pack.GoodsOn(area), from);
            return;
        }

        GivesFrom = from;
        if (EventPacks.TakeFree(area, pack)) Follow();
    }
}

/// <summary>Brings light: whoever has little time lights the lanterns all the same.</summary>
public class UIPanel_Halloween_PaidPack1 : EventPackPanel
{
    protected override string Kind => EventPacks.Points;
}

/// <summary>Grown festlings, each day anew, for the camp and for here.</summary>
public sealed class UIPanel_Halloween_PaidPack2 : UIPanel_Halloween_PaidPack1
{
    protected override string Kind => EventPacks.Festlings;
}

/// <summary>One of two festlings.</summary>
public sealed class UIPanel_Event_PaidPack3 : EventPackPanel
{
    protected override string Kind => EventPacks.Choice;
}
