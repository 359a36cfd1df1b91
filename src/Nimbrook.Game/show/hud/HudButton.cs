namespace Nimbrook;

public enum HudRow
{
    Fixed,      // it stands in the template of the main panel, under its name
    Left,       // round and yellow, from the top down: what there is to do and to take
    Right,      // round and blue, upwards from the way to the islets: where one can go
    More,       // folded away beside the settings: what is seldom needed
    Offers,     // below the counters, from the right: what is there for a while
}

/// <summary>
/// A piece of the HUD that not every place shows. Features add theirs to <see cref="Feature.Buttons"/>. The HUD makes it, finds room for it,
/// and asks once a second whether it shows.
/// </summary>
public sealed record HudButton(string Name, HudRow Row = HudRow.Fixed)
{
    /// <summary>For <see cref="News"/>: an exclamation mark in place of a number.</summary>
    public const int Mark = -1;

    public int Order { get; init; }                             // in its row; the low ones come first (offers: events below 10, then what is sold, each by its end)
    public string Icon { get; init; } = "";                     // a picture of the interface on the round button, among the offers also a thing of the board …
    public Func<string>? IconNow { get; init; }                 // … one that changes …
    public string Look { get; init; } = "";                     // … or a template of its own
    public Action? Tapped { get; init; }
    public Func<LevelData, bool> Shows { get; init; } = static place => place.IsAHomeArea;
    public TutorStep After { get; init; } = TutorStep.None;     // hidden until this lesson is over
    public Func<int>? News { get; init; }                       // what waits behind it
    public Func<DateTime>? Ends { get; init; }                  // by the server's clock: counts down, then goes; MaxValue for no end
    public Func<string>? Note { get; init; }                    // stands below it in place of a countdown
    public Action? Seen { get; init; }                          // it has come into sight, in each place anew

    public bool IsIn(LevelData place) =>
        Shows(place) && (After == TutorStep.None || !UI_TutorManager.Instance.GetTutorState(After) || UI_TutorManager.Instance.Presents(Name)) && (Ends == null || Ends() > TimeC.Server.Now());
}
