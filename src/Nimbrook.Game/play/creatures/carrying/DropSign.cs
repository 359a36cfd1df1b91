namespace Nimbrook;

/// <summary>Tells what a creature would do with the thing over which it is held: a light below and a word or a sign above. There is one.</summary>
static class DropSign
{
    const float AboveThing = 0.35f;

    static DrawnObject? target;
    static Node? light, word;

    public static bool IsFor(DrawnObject thing) => ReferenceEquals(target, thing);

    /// <summary>Without a word somebody else says more.</summary>
    public static void Show(DrawnObject thing, string? textKey)
    {
        Hide();
        target = thing;
        light = DrawnObject.LightForDrop(thing);
        if (textKey == null || PrefabDB.Find(PrefabDB.kPrefabName_ObjectLabel1).Alive()?.Create() is not { } made) return;

        word = made;
        word.WorldPosition = thing.PositionTopCenter + new Vector3(0, AboveThing, -1);
        word.Below<Label>().Alive()?.Text = LanguageManager.GetText(textKey);
    }

    public static void Hide()
    {
        light.Alive()?.Destroy();
        word.Alive()?.Destroy();
        (target, light, word) = (null, null, null);
    }
}
