namespace Nimbrook;

/// <summary>
/// The copies of the camp. The player makes three, each in the free place or in that of the oldest; the one of before he last went back has a place of its own.
/// </summary>
static class CampBackups
{
    public enum Outcome { Done, NoAnswer, NoRoom, TooNew, Damaged, NotNow }

    const string DiskIsFull = "no room";                // as the services say it

    static readonly string[] places = ["1", "2", "3"];
    static readonly string[] placesBefore = ["before 1", "before 2"];       // one is free, for whoever goes back to the other

    /// <summary>The newest first. Null when nobody answers.</summary>
    public static async Task<List<CampBackup>?> All() =>
        await CloudAsk.Send("user_get_copies", "{}") is not { IsGood: true, Data: Dictionary<string, object?> kept } ? null
            : [.. kept.Select(static one => CampBackup.Read(one.Key, one.Value as string ?? "")).OfType<CampBackup>().OrderByDescending(static copy => copy.Number)];

    public static bool IsOfBefore(CampBackup copy) => placesBefore.Contains(copy.Place);

    /// <summary>Whose place the player's next copy takes. Null while one is free.</summary>
    public static CampBackup? NextToGo(List<CampBackup> all) => FreeOf(places, all) == null ? OldestOf(places, all) : null;

    static string? FreeOf(string[] places, List<CampBackup> all) => Array.Find(places, place => !all.Exists(copy => copy.Place == place));
    static CampBackup? OldestOf(string[] places, List<CampBackup> all) => all.FindLast(copy => places.Contains(copy.Place) && !copy.IsFromNewerVersion);

    /// <summary>Keeps the camp of this moment.</summary>
    public static Task<Outcome> Keep() => KeepIn(places);

    static async Task<Outcome> KeepIn(string[] places)
    {
        if (QmSaveLoad.TakeWhole() is not { } save) return Outcome.NotNow;

        var copy = CampBackup.OfNow();
        if (await All() is not { } all) return Outcome.NoAnswer;
        if ((FreeOf(places, all) ?? OldestOf(places, all)?.Place) is not { } place) return Outcome.TooNew;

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
        var kept = await KeepIn([.. placesBefore.Where(place => place != copy.Place)]);
        if (kept == Outcome.Done && QmSaveLoad.BlockSave(true)) kept = Outcome.NotNow;
        if (kept != Outcome.Done)
        {
            Game.HideScreenTransition();
            return kept;
        }
        QmSaveLoad.ReplaceWhole(save);
        Game.Instance.BeginAnew();
        ForgetOneOfBefore().Forget();
        return Outcome.Done;
    }

    /// <summary>Of two, the older is what the camp has become again.</summary>
    static async Task ForgetOneOfBefore()
    {
        if (await Task.WhenAny(App.Settings.Flush()) is { IsCompletedSuccessfully: false } || await All() is not { } all) return;

        if (FreeOf(placesBefore, all) == null && OldestOf(placesBefore, all) is { } older) await Send(older.Place);
    }
}
