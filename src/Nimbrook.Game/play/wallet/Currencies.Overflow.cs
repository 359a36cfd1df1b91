namespace Nimbrook;

// What does not fit into the wallet is not lost.
public static partial class Currencies
{
    /// <summary>The rest comes back onto the board in the same step, as a thing to tap when there is room. On a full board it waits in a bubble.</summary>
    public static void CreditOrPutBack(CurrencyID currency, int amount, Vector3 place, string source = "")
    {
        if (amount <= 0) return;

        int rest = Credit(currency, amount, forceAdd: false, source);
        if (rest <= 0 || RestOf(currency) is not { } kind) return;
        if (DrawnObject.GetDefObject(kind)?.Find(static one => one is { AvailableForGeneralUse: true, m_metaCell: not null }) is { } waiting)      // one heap is enough
        {
            int before = (int)waiting.m_dynamicStrength;
            if (OfferClaim.ChangesLand) OfferClaim.OnFailure(() => Hold(waiting, before));
            Hold(waiting, before + rest);
            BrevinTween.PunchScale(waiting, nameof(CreditOrPutBack));
            Game.Instance.Alive()?.SaveLevelOrCamp(0, force: false);
            return;
        }
        if (DrawnObject.Make(kind) is not { } left) return;

        Hold(left, rest);
        var from = Globals.Vec2(place);
        left.SetRootPosition(from);
        if (Board.Instance.GetFarmTownEmptyMetaCellByMatchDefinitionInScreen(left.Definition!, from) is { } seen) Globals.SwoopDropToMetaCell(left, seen, from);
        else Globals.SwoopDropToFreeMetaCell_OrShoveIntoOrb(left, wasObjectCreatedThisFrame: true).Forget();
        left.Initialize();
    }

    static void Hold(DrawnObject heap, int amount)
    {
        heap.m_dynamicStrength = amount;
        heap.SetLabel($"x{amount}");
    }

    static string? RestOf(CurrencyID currency) => currency switch { CurrencyID.Emblems => PrefabDB.kPrefabName_Currency_CoinsOverflow, CurrencyID.Stone => PrefabDB.kPrefabName_Currency_StoneOverflow, _ => null };
}
