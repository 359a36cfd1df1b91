namespace Nimbrook;

/// <summary>A save with all that it holds but what belongs to this device.</summary>
sealed class WholeSave
{
    public Dictionary<string, string> Texts { get; set => field = value ?? []; } = [];
    public Dictionary<string, int> Ints { get; set => field = value ?? []; } = [];
    public Dictionary<string, float> Floats { get; set => field = value ?? []; } = [];
}

public static partial class QmSaveLoad
{
    /// <summary>The save of this moment. What it returns makes the texts, on any thread. Null while nothing can be saved.</summary>
    internal static Func<WholeSave>? TakeWhole()
    {
        if (!OfferClaim.Run(static () => { })) return null;

        var save = new WholeSave();
        var texts = new Dictionary<string, Func<string>>();
        foreach (var (key, type) in App.Settings.Entries().Where(static entry => !LocalSaveManager.OnlyLocal.Owns(entry.Key)))
            if (type == StoredType.Text) texts[key] = App.Settings.PresentText(key);
            else if (type == StoredType.Int) save.Ints[key] = App.Settings.GetInt(key, 0);
            else save.Floats[key] = App.Settings.GetFloat(key, 0);
        return () =>
        {
            foreach (var (key, make) in texts) save.Texts[key] = make();
            return save;
        };
    }

    /// <summary>It takes the place of everything that is there, in one transaction. From then on the running game must not save before it has read it.</summary>
    internal static void ReplaceWhole(WholeSave save)
    {
        App.Settings.Transaction(() =>
        {
            foreach (var (key, _) in App.Settings.Entries())
                if (!LocalSaveManager.OnlyLocal.Owns(key)) App.Settings.Delete(key);
            foreach (var (key, text) in save.Texts) App.Settings.Set(key, text);
            foreach (var (key, number) in save.Ints) App.Settings.Set(key, number);
            foreach (var (key, number) in save.Floats) App.Settings.Set(key, number);
            LocalSaveManager.DataCalibration.SaveBaseLocal(LocalSaveManager.DataCalibration.NextSaveTime());        // newer than the cloud copy
        }, keepBefore: true);
        LocalSaveManager.ForgetWaiting();
        lastCopy = null;
    }
}
