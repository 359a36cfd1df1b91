namespace Nimbrook;

/// <summary>
/// What happens to a record of the store. A feature adds one by a line in a file <c>QmSaveLoad.Feature.cs</c> of its own folder, and lists it nowhere else; what reads it at the start stands in its <see cref="Feature.Records"/>:
/// <c>static readonly SavedRecord tutorial = Add(new(TUTORIAL, TomeTip.GetSaveDataObject));</c>
/// </summary>
/// <param name="Key">Of the store, and of the cloud copy.</param>
/// <param name="Source">Makes it anew for each save of a place; from null the store keeps what it has. Without a source its feature saves it by itself.</param>
/// <param name="Travels">With an entry of its own in the cloud copy. Otherwise it lies there among the small values; only a key that begins with "unique_" never leaves the device.</param>
/// <param name="GoesWithGame">A tester who begins anew in the same camp loses it.</param>
public sealed record SavedRecord(string Key, Func<ISyncObject?>? Source = null, bool Travels = true, bool GoesWithGame = true)
{
    /// <summary>Called when an upload begins. What it returns makes the text, on any thread.</summary>
    public Func<Func<string>> ForCloud { get; init; } = () => App.Settings.PresentText(Key);
}
