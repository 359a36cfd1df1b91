namespace Nimbrook;

public enum HudRow
{
    Fixed,      // it stands in the template of the main panel, under its name
    Left,       // round and yellow, from the top down: what there is to do and to take
    Right,      // round and blue, upwards from the way to the islets: where one can go
    More,       // folded away beside the settings: what is seldom needed
    Offers,     // below the counters, from the right: what is there for a while
}

/// <summary>Where a feature is found that has no place of its own beside the land; most of them in the camp and on the Far Shore.</summary>
public enum Shelf
{
    None,
    Today, Week, Events,        // on the board at the brook: all that has a clock
    Board,                      // the same, but the board has a place made for it
    Shop,                       // at Odda's: all that is only sold
    Camp,                       // in the burrow: books, chests and helpers, which have time
    Fair,                       // away from home and shore: all that is sold there
}

/// <summary>
/// A piece of the HUD that not every place shows. Features add theirs to <see cref="Feature.Buttons"/>. The HUD makes it, finds room for it,
/// and asks once a second whether it shows.
/// </summary>
public sealed record HudButton(string Name, HudRow Row = HudRow.Fixed)
{
    /// <summary>For <see cref="News"/>: an exclamation mark in place of a number.</summary>
    public const int Mark = -1;

    /// <summary>There is something that the player has not seen, and nothing to take: a small yellow dot.</summary>
    public const int New = -2;

    public int Order { get; init; }                             // in its row; the low ones come first (offers: events below 10, then what is sold, each by its end)
    public string Icon { get; init; } = "";                     // a picture of the interface on the round button, among the offers also a thing of the board …
    public Func<string>? IconNow { get; init; }                 // … one that changes …
    public string Look { get; init; } = "";                     // … or a template of its own
    public Action? Tapped { get; init; }
    public Func<LevelData, bool> Shows { get; init; } = static place => place.IsAHomeArea;
    public TutorStep After { get; init; } = TutorStep.None;     // hidden until this lesson is over
    public Shelf Shelf { get; init; }                           // where the player lives it has a card there in place of a button; a lesson that needs the button still brings it out
    public Shelf ShelfAway { get; init; }                       // the same, elsewhere
    public Shelf[] Shelves { get; init; } = [];                 // it is the door to them
    public Func<int>? News { get; init; }                       // what waits behind it
    public Func<string>? TitleNow { get; init; }                // the key of its title, where that changes
    public Func<string>? Task { get; init; }                    // what there is to do now, where one sentence does not always do
    public Action? Take { get; init; }                          // all of it that is free, without a look at it
    public Action? TakeAll { get; init; }                       // the same for somebody who takes everything, where a tap on its card leaves a little play
    public Func<int>? Free { get; init; }                       // how much of it, where news tell of other things, too
    public Func<bool>? WantsStart { get; init; }                // it works while the player does something else, once he has begun it: the door to its card shows the dot, too
    public bool CountsEach { get; init; }                       // its news hang beside each other, each on a paper of its own
    public bool IsOnlyToSee { get; init; }                      // nothing of it can be taken: it never calls in red
    public bool ComesFirst { get; init; }                       // on its shelf, also before what can be taken
    public Func<DateTime>? Ends { get; init; }                  // by the server's clock: counts down, then goes; MaxValue for no end
    public Func<string>? Note { get; init; }                    // stands below it in place of a countdown
    public Action? Seen { get; init; }                          // it has come into sight, in each place anew

    /// <summary>The player opens it. News that only lead there have come too late.</summary>
    public void Press()
    {
        Lessons.SeeOpened(Name);
        Tapped?.Invoke();
    }

    // On its card.
    public string Way { get; init; } = "Board/Go";              // the words on the button that leads to it
    public string Title => LanguageManager.GetText(TitleNow?.Invoke() ?? $"Board/{Name}");
    public bool HasTitle => TitleNow != null || Shelf != Shelf.None;
    public string ToDo => Task?.Invoke() ?? LanguageManager.GetText($"Board/{Name}/Do");

    public bool HasGift => !IsOnlyToSee && News?.Invoke() is Mark or > 0;

    /// <summary>So many cards or papers with something to take. Whoever counts gifts asks here, so that a door, its tabs and the word behind it agree.</summary>
    public int Gifts => !HasGift ? 0 : CountsEach ? Math.Max(1, News!()) : 1;

    /// <summary>Whoever takes everything takes this along.</summary>
    public bool CanTake => (TakeAll ?? Take) != null && (Free != null ? Free() > 0 : HasGift);

    public bool IsIn(LevelData place) =>
        Shows(place) && (After == TutorStep.None || !UI_TutorManager.Instance.GetTutorState(After) || UI_TutorManager.Instance.Presents(Name)) && (Ends == null || Ends() > TimeC.Server.Now());

    public Shelf ShelfIn(LevelData place) => place.HasShelves ? Shelf : Shelf == Shelf.Fair ? Shelf : ShelfAway;

    /// <summary>It stands beside the land there, and not on a shelf.</summary>
    public bool IsBeside(LevelData place) => IsIn(place) && (ShelfIn(place) == Shelf.None || UI_TutorManager.Instance.Presents(Name));
}
