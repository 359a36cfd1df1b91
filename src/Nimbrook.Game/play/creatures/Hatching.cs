namespace Nimbrook;

/// <summary>The egg around somebody who is being born: it knocks, cracks and flies off. The figure in it plays the clip of the same name by the same clock.</summary>
public sealed class Hatching : Component
{
    const int TimesInFull = 3;                          // whoever knows it sees only the second knock
    const float SecondKnock = 0.66f, NameIsTold = 1.6f; // seconds of the clip
    const float Near = 4, SecondsToNotice = 0.3f;       // for those around it
    const string Clip = "hatch", TimesKey = "TimesHatched", FirstKey = "FirstHatched";
    const string OfFolk = "Creatures/Hatching", OfGuest = "Creatures/Budding";

    // From the template.
    public Sprite Egg = null!, Cap = null!, Cup = null!;

    Monster newborn = null!;
    Action? completion;                                 // it is only shown once more

    /// <summary>How often the player has seen it.</summary>
    internal static int Times
    {
        get => LocalSaveManager.GetInt(TimesKey, 0);
        set => LocalSaveManager.SetWithPlace(TimesKey, value);
    }

    /// <summary>Who hatched first, long ago perhaps: a kind, and its name then. Empty in camps that were begun before anybody asked.</summary>
    internal static (string Kind, string Name) First => LocalSaveManager.GetString(FirstKey, "").Split(',', 2) is [var kind, var name] ? (kind, name) : ("", "");

    static float Begins => Times < TimesInFull ? 0 : SecondKnock;

    /// <summary>From the merge until one sees who it is. 0 for who comes from no egg.</summary>
    public static float SecondsUntilSeen(Monster one) => EggOf(one) ? NameIsTold - Begins : 0;

    public static void Begin(Monster newborn)
    {
        if (Times == 0) LocalSaveManager.SetWithPlace(FirstKey, $"{newborn.GetPrefabName},{newborn.FirstName}");
        Play(newborn, EggOf(newborn), Begins);
        Times++;
    }

    /// <summary>Once more, in a picture of somebody. There it knocks without words: they are written for the land.</summary>
    internal static void Show(Monster picture, Action completion)
    {
        var shown = Play(picture, EggOfBreed(picture), 0);
        shown.completion = completion;
        foreach (string word in new[] { "Knock", "Louder" }) shown.Node.Child(word)!.Below<Label>(hidden: true)!.Text = "";
    }

    static Hatching Play(Monster newborn, Picture? egg, float from)
    {
        string breed = BreedOf(newborn), family = breed[(breed.IndexOf('_') + 1)..];
        bool isElf = breed.StartsWith("elf_", StringComparison.Ordinal);
        var cap = Known((isElf ? "bud_cap_" : "shell_cap_") + family);
        var shown = Assets.Get<Template>(cap ? OfFolk : OfGuest)!.Create(newborn.m_localPositionAnimTarget).Get<Hatching>()!;
        shown.newborn = newborn;
        (shown.Egg.Picture, shown.Cap.Picture) = (egg, cap);
        shown.Cup.Picture = isElf ? Known("bud_cup_" + family) : null;      // a dragon wears the lower half
        Globals.SetLayerOnAll(shown.Node, newborn.Node.Group);
        shown.Node.Get<Clips>()!.Play(Clip, from: from);
        MonsterAnim.Play(newborn, Clip, fade: 0, from);
        return shown;
    }

    static Picture? Known(string name) => Assets.Has<Picture>(name) ? Assets.Get<Picture>(name) : null;

    /// <summary>The egg of its kind, or null: only the smallest come from one.</summary>
    static Picture? EggOf(Monster one) => one is { CreatedByMatch: true, LoadedFromSave: false, Definition.ItemLevel: 1 } ? EggOfBreed(one) : null;

    static Picture? EggOfBreed(Monster one) => Known(BreedOf(one) + "_0");

    /// <summary>Its picture's name without the step: "dragon_ember".</summary>
    static string BreedOf(Monster one) => one.Node.Get<Sprite>().Alive()?.Picture.Alive()?.Address is { } picture && picture.LastIndexOf('_') is > 0 and var end ? picture[..end] : "";

    // Called by the clip.

    void Knock() => AudioPlayer.PlaySound("SFX_EggKnock");

    void Crack() => AudioPlayer.PlaySound("SFX_EggCrack");

    /// <summary>Those around it are glad, the nearest first.</summary>
    void Greet()
    {
        if (completion != null) return;

        foreach (var friend in Monster.ActiveMonsters)
            if (friend != newborn && friend.IsAtRest && Vector2.Distance(friend.Position2D, newborn.Position2D) is < Near and var way)
                Globals.Instance.WaitThenDo(SecondsToNotice * way / Near, () => { if (friend && friend.IsAtRest) MonsterAnim.Play(friend, "happy"); }, abortIfSceneChanges: true);
    }

    void End() => Once.Call(ref completion);
}
