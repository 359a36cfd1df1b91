namespace Nimbrook;

/// <summary>The copies that the player has made of his camp. The services have three places for them; a new one takes the free one or that of the oldest.</summary>
static class CampBackups
{
    public enum Outcome { Done, NoAnswer, TooNew, Damaged, NotNow }

    static readonly string[] places = ["1", "2", "3"];

    /// <summary>The newest first. Null when nobody answers.</summary>
    public static async Task<List<CampBackup>?> All() =>
        await CloudAsk.Send("user_get_copies", "{}") is not { IsGood: true, Data: Dictionary<string, object?> kept } ? null
            : [.. kept.Select(static one => CampBackup.Read(one.Key, one.Value as string ?? "")).OfType<CampBackup>().OrderByDescending(static copy => copy.Number)];

    /// <summary>Keeps the camp of this moment.</summary>
    /// <param name="spared">Stays where it is, however old.</param>
    public static async Task<Outcome> Keep(CampBackup? spared = null)
    {
        if (QmSaveLoad.TakeWhole() is not { } save) return Outcome.NotNow;

        var copy = CampBackup.OfNow();
        if (await All() is not { } all) return Outcome.NoAnswer;

        copy.Number = all.Select(static other => other.Number).DefaultIfEmpty().Max() + 1;
        string? place = places.FirstOrDefault(place => !all.Exists(other => other.Place == place)) ?? all.FindLast(other => !other.IsFromNewerVersion && other.Place != spared?.Place)?.Place;
        if (place == null) return Outcome.TooNew;

        string text = await Tasks.Run(() =>
        {
            copy.Pack(save());
            return copy.Write();
        });
        return await CloudAsk.Send("user_keep_copy", QuenbyJson.Serialize(new Dictionary<string, object?> { ["place"] = place, ["copy"] = text })) is { IsGood: true } ? Outcome.Done : Outcome.NoAnswer;
    }

    /// <summary>Puts a copy in the place of the camp, which is kept as a copy before. Unless all of it is done, nothing has changed.</summary>
    public static async Task<Outcome> TakeBack(CampBackup copy)
    {
        if (copy.IsFromNewerVersion) return Outcome.TooNew;
        if (await Tasks.Run(copy.Unpack) is not { } save) return Outcome.Damaged;

        Game.ShowScreenTransition(LanguageManager.GetText("Script/Load_EnteringCamp"));         // from here on he can do nothing that would be missing in it
        var kept = await Keep(spared: copy);
        if (kept == Outcome.Done && QmSaveLoad.BlockSave(true)) kept = Outcome.NotNow;
        if (kept != Outcome.Done)
        {
            Game.HideScreenTransition();
            return kept;
        }
        QmSaveLoad.ReplaceWhole(save);
        Game.Instance.BeginAnew();
        return Outcome.Done;
    }
}
