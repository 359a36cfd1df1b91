namespace Nimbrook;

// Where gains fly to.
public sealed partial class UIPanel_MainPanel
{
    readonly List<Component_CurrencyBar> bars = [];

    /// <summary>A thing of the world has become money, which is in the wallet already. Flies to its counter when that can be seen.</summary>
    public static void ShowGain(CurrencyID currency, int amount, DrawnObject from)
    {
        FloatingText.CreateCurrencyFloatingText($"+{amount}", currency, from.PositionTopCenter, from.Definition?.ItemLevel ?? 1);
        if (Current?.BarOf(currency) is not { } bar) return;

        UICollectEffect.StartPlay(FlightOf(currency), new(GuiManager.GetUIPositionOfWorld(from.DrawnObjectPosition2D), 0), bar.FlyTargetTransform.WorldPosition, amount, bar.Expect(amount));
    }

    /// <summary>The same from a place of the interface.</summary>
    public static void ShowGain(CurrencyID currency, int amount, Node from)
    {
        if (Current?.BarOf(currency) is not { } bar) return;

        var arrived = bar.Expect(amount);
        UICollectEffect.StartPlay(FlightOf(currency), from.WorldPosition, bar.FlyTargetTransform.WorldPosition, amount, () =>
        {
            arrived();
            if (bar && PrefabDB.Find("Hud/Gain").Alive()?.Create(bar.Node) is { } gain) gain.Get<Label>()!.Text = $"+{amount}";
        });
    }

    Component_CurrencyBar? BarOf(CurrencyID currency)
    {
        bars.Clear();
        Node.AllBelow(bars);
        return bars.Find(bar => bar.m_currencyType == currency);
    }

    static UICollectEffectType FlightOf(CurrencyID currency) => currency switch
    {
        CurrencyID.Emblems => UICollectEffectType.sell,
        CurrencyID.Stone => UICollectEffectType.Stone,
        CurrencyID.Premium => UICollectEffectType.Premium,
        CurrencyID.Energy => UICollectEffectType.IsLevelEngergy,
        CurrencyID.IslandEnergy => UICollectEffectType.IslandEnergy,
        _ => UICollectEffectType.None,
    };
}
