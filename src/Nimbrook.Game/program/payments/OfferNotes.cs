namespace Nimbrook;

/// <summary>What offers, events and friends must still know after a restart. It stays on this device.</summary>
public static class OfferNotes
{
    const string Prefix = "LK_offer_";

    public static void Put(string about, string note) => LocalSaveManager.SetString(Prefix + about, note);

    /// <summary>Null when there is none.</summary>
    public static string? Read(string about) => LocalSaveManager.HasKey(Prefix + about) ? LocalSaveManager.GetString(Prefix + about, "") : null;

    /// <summary>The note, which is gone with this. Null when there was none.</summary>
    public static string? Take(string about)
    {
        string? note = Read(about);
        if (note != null) LocalSaveManager.DeleteKey(Prefix + about);
        return note;
    }

    /// <summary>What there are notes about, of all that begin like this.</summary>
    public static IEnumerable<string> Open(string prefix) =>
        App.Settings.Entries().Select(static entry => entry.Key).Where(key => key.StartsWith(Prefix + prefix, StringComparison.Ordinal)).Select(static key => key[Prefix.Length..]).Order();
}
