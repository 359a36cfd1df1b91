namespace Nimbrook;

// What was taken, bought or counted stands in memory, too. A claim that fails changes none of it.
public static partial class QmSaveLoad
{
    /// <summary>To be asked for before a claim. When that has failed, and the store is as it was before, this gives back what features have in memory.</summary>
    internal static Action KeepMarks()
    {
        var before = MakeEssentials();
        return () =>
        {
            LocalSaveManager.ForgetWaiting();
            foreach (var (key, value) in before)
                switch (value)
                {
                    case ISyncObject record: App.Settings.Set(key, SyncText.Of(record)); break;     // only to be read: the store takes this back, too
                    case string text: LocalSaveManager.SetWithPlace(key, text); break;
                    case int number: LocalSaveManager.SetWithPlace(key, number); break;
                }
            Features.Run(static feature => feature.ReadMarks);
        };
    }
}
