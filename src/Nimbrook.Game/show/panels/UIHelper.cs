namespace Nimbrook;

/// <summary>Turns values of the game into what panels show.</summary>
public static partial class UIHelper
{
    /// <summary>The currency that a word of a sheet means.</summary>
    public static CurrencyID GetCurrencyIDByString(string? s) => s?.ToLowerInvariant() switch
    {
        "gold" or "golds" or "coin" or "coins" => CurrencyID.Emblems,
        "gem" or "gems" or "crystal" or "crystals" => CurrencyID.Premium,
        "energy" => CurrencyID.Energy,
        "islandenergy" => CurrencyID.IslandEnergy,
        _ => CurrencyID.NONE,
    };

    public static string? GetPrefabNameByCurrencyID(CurrencyID currencyID) => currencyID switch
    {
        CurrencyID.Emblems => "icon_Coins",
        CurrencyID.Premium => "icon_Crystals",
        CurrencyID.Energy => "icon_Energy",
        _ => null,
    };

    /// <summary>The icon of a currency; any other word is a template's name already.</summary>
    public static string? GetPrefabNameByString(string s) =>
        GetCurrencyIDByString(s) is not CurrencyID.NONE and var currency ? GetPrefabNameByCurrencyID(currency) : s is "Experience" or "experience" ? "icon_Experience" : s;

    /// <summary>The nearest to the middle of the screen of the objects that match.</summary>
    public static DrawnObject? FindDrawnObjectByCondition(Func<DrawnObject, bool> match)
    {
        var board = Board.Instance;
        if (board.GetCellNear(Globals.Vec2(Globals.GetScreenCenter_WorldSpace())) is not { } center) return null;

        int farthest = board.MaxCellCountToEdgeOfBoardFrom(center);
        for (int radius = 0; radius <= farthest; radius++)
            for (var ring = Ring.Around(center.m_xIndex, center.m_yIndex, radius); ring.Next();)
                if (board.GetCell(ring.X, ring.Y) is { Fogged: false, m_occupant: { Definition: not null } occupant } && match(occupant)) return occupant;
        return null;
    }
}
