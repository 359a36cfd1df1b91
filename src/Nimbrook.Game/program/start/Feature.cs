namespace Nimbrook;

/// <summary>What a part of the game adds to what all parts share. It says so in a method of <see cref="Features"/>, in its own folder.</summary>
public sealed class Feature
{
    /// <summary>Read once, before anybody has logged in.</summary>
    public LoadStep[] Tables = [];

    /// <summary>The player's. Read before the game begins, and again when a cloud copy has replaced them.</summary>
    public LoadStep[] Records = [];

    /// <summary>Made once, at the start.</summary>
    public StandingPanel[] Panels = [];

    /// <summary>Forgets what belongs to the place that the player leaves.</summary>
    public Action? LeavePlace;

    /// <summary>Begin anew with each day.</summary>
    public DailyValue[] Daily = [];

    /// <summary>By the function that was asked, or by the beginning of its name up to a "_".</summary>
    public Dictionary<string, CloudAnswer> Answers = [];

    /// <summary>Panels that want an answer. While one of them is open, Escape closes nothing.</summary>
    public string[] PanelsToAnswer = [];

    /// <summary>How its panels are opened in the gallery. Those that need nothing but their name have no line.</summary>
    public GalleryPanel[] Gallery = [];
}
