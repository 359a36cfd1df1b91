namespace Nimbrook;

public static partial class Features
{
    static Feature Periods() => new() { GameReady = UIPanel_BPReclaimPanel.PutBack };

    /// <summary>For the gallery: so much of a new period was reached.</summary>
    static void ShowMissed(IPassPeriod pass, int steps)
    {
        OfferClaim.Run(() =>
        {
            pass.StartNext();
            for (; steps > 0; steps--) pass.Missed!.Reach();
        });
        SellMissed(pass);
    }

    static void SellMissed(IPassPeriod pass)
    {
        if (pass.Missed is { } missed) UIPanel_BPReclaimPanel.Open(missed);
    }
}
