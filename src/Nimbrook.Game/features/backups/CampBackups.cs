namespace Nimbrook;

/// <summary>
/// The copies of the camp. The player makes three, each in the free place or in that of the oldest. Each camp that he left to go back to another has a place of its own, until it is his again.
/// </summary>
static class CampBackups
{
    public enum Outcome { Done, NoAnswer, NoRoom, TooNew, Damaged, NotNow }

    const string DiskIsFull = "no room";                // as the services say it
    const string Before = "before ";                    // with a number: the place of a camp that was left

    static readonly string[] places = ["1", "2", "3"];

    /// <summary>The newest first. Null when nobody answers.</summary>
    public static async Task<List<CampBackup>?> All() =>
        await CloudAsk.Send("user_get_copies", "{}") is not { IsGood: true, Data: Dictionary<string, object?> kept } ? null
            : [.. kept.Select(static one => CampBackup.Read(one.Key, one.Value as string ?? "")).OfType<CampBackup>().OrderByDescending(static copy => copy.Number)];

    public static bool IsOfBefore(CampBackup copy) => copy.Place.StartsWith(Before, StringComparison.Ordinal);

    /// <summary>Whose place the player's next copy takes. Null while one is free.</summary>
    public static CampBackup? NextToGo(List<CampBackup> all) => FreeOf(places, all) == null ? all.FindLast(static copy => places.Contains(copy.Place) && !copy.IsFromNewerVersion) : null;

    static string? FreeOf(IEnumerable<string> places, List<CampBackup> all) => places.FirstOrDefault(place => !all.Exists(copy => copy.Place == place));

    /// <summary>Keeps the camp of this moment.</summary>
    public static Task<Outcome> Keep() => KeepIn(static all => FreeOf(places, all) ?? NextToGo(all)?.Place);

    static async Task<Outcome> KeepIn(Func<List<CampBackup>, string?> choosePlace)
    {
        if (QmSaveLoad.TakeWhole() is not { } save) return Outcome.NotNow;

        var copy = CampBackup.OfNow();
        if (await All() is not { } all) return Outcome.NoAnswer;
        if (choosePlace(all) is not { } place) return Outcome.TooNew;

        copy.Number = all.Select(static other => other.Number).DefaultIfEmpty().Max() + 1;
        string card = copy.Write(), whole = await Tasks.Run(() =>
        {
            copy.Pack(save());
            return copy.Write();
        });
        return await Send(place, card, whole) switch
        {
            null => Outcome.NoAnswer,
            { IsGood: true } => Outcome.Done,
            { Message: DiskIsFull } => Outcome.NoRoom,
            _ => Outcome.NotNow,
        };
    }

    /// <summary>Without a copy, the place becomes free.</summary>
    static Task<Reply?> Send(string place, string card = "", string copy = "") =>
        CloudAsk.Send("user_keep_copy", QuenbyJson.Serialize(new Dictionary<string, object?> { ["place"] = place, ["card"] = card, ["copy"] = copy }));

    /// <summary>Puts a copy in the place of the camp, which is kept as a copy before. Unless all of it is done, nothing has changed.</summary>
    public static async Task<Outcome> TakeBack(CampBackup copy)
    {
        if (copy.IsFromNewerVersion) return Outcome.TooNew;
        if (await Tasks.Run(copy.Unpack) is not { } save) return Outcome.Damaged;

        Game.ShowScreenTransition(LanguageManager.GetText("Script/Load_EnteringCamp"));         // from here on he can do nothing that would be missing in it
        var kept = await KeepIn(static all => FreeOf(Enumerable.Range(1, all.Count + 1).Select(static number => Before + number), all));
        if (kept == Outcome.Done && QmSaveLoad.BlockSave(true)) kept = Outcome.NotNow;
        if (kept != Outcome.Done)
        {
            Game.HideScreenTransition();
            return kept;
        }
        QmSaveLoad.ReplaceWhole(save);
        Game.Instance.BeginAnew();
        if (IsOfBefore(copy)) GiveUp(copy).Forget();
        return Outcome.Done;
    }

    /// <summary>The camp has become this one again.</summary>
    static async Task GiveUp(CampBackup copy)
    {
        if (await Task.WhenAny(App.Settings.Flush()) is { IsCompletedSuccessfully: true }) await Send(copy.Place);
    }
}
