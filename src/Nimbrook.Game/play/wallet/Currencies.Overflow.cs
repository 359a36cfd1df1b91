namespace Nimbrook;

// What does not fit into the wallet is not lost.
public static partial class Currencies
{
    /// <summary>The rest comes back onto the board in the same step, as a thing to tap when there is room. On a full board it waits in a bubble.</summary>
    public static void CreditOrPutBack(CurrencyID currency, int amount, Vector3 place, string source = "")
    {
        if (amount <= 0) return;

        int rest = Credit(currency, amount, forceAdd: false, source);
        if (rest <= 0 || RestOf(currency) is not { } kind || DrawnObject.Make(kind) is not { } left) return;

        left.m_dynamicStrength = rest;
        left.SetLabel($"x{rest}");
        var from = Globals.Vec2(place);
        left.SetRootPosition(from);
        if (Board.Instance.GetFarmTownEmptyMetaCellByMatchDefinitionInScreen(left.Definition!, from) is { } seen) Globals.SwoopDropToMetaCell(left, seen, from);
        else Globals.SwoopDropToFreeMetaCell_OrShoveIntoOrb(left, wasObjectCreatedThisFrame: true).Forget();
        left.Initialize();
    }

    static string? RestOf(CurrencyID currency) => currency switch { CurrencyID.Emblems => PrefabDB.kPrefabName_Currency_CoinsOverflow, CurrencyID.Stone => PrefabDB.kPrefabName_Currency_StoneOverflow, _ => null };
}
