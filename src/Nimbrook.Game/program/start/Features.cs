namespace Nimbrook;

/// <summary>
/// Every part of the game that adds to the shared lists, a line each. Tables and records are read, panels made and places left in this
/// order: whoever needs another stands below it. A method that has no line here is refused by the build.
/// </summary>
public static partial class Features
{
    public static readonly Feature[] All =
    [
        Tuning(),
        Services(),
        Settings(),
        Saving(),
        Start(),
        Player(),

        Rewards(),
        Merging(),
        Things(),
        Effects(),
        Dragging(),
        Hud(),
        Lessons(),
        Levels(),

        Shops(),
        Gifts(),
        Passes(),
        Events(),
        Rankings(),
        Friends(),
        Mail(),
        Island(),
    ];
}
