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
        Fly(currency, amount, from.WorldPosition, bar, arrived);
    }

    /// <summary>The same from a panel that gives something, and whose things fly too. False where nobody would see it.</summary>
    public static bool TryShowGain(CurrencyID currency, int amount)
    {
        if (UIManager.Instance.Alive()?.GetLastUseGoodsShipShowingUI() is not { } panel || Current?.BarOf(currency) is not { Node.IsShown: true } bar) return false;

        Fly(currency, amount, panel.GetRewardItemsPos() is [var first, ..] ? first : panel.Node.WorldPosition, bar, static () => { });
        return true;
    }

    static void Fly(CurrencyID currency, int amount, Vector3 from, Component_CurrencyBar to, Action arrived) =>
        UICollectEffect.StartPlay(FlightOf(currency), from, to.FlyTargetTransform.WorldPosition, amount, () =>
        {
            arrived();
            if (to && PrefabDB.Find("Hud/Gain").Alive()?.Create(to.Node) is { } gain) gain.Get<Label>()!.Text = $"+{amount}";
        });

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
