namespace Nimbrook;

// The camp of a neighbour.
public sealed partial class Game
{
    /// <summary>A neighbour's camp is loading or shown: nothing there is the player's own, and nothing is stored, counted, discovered or offered.</summary>
    public static bool Visiting => GameState is GameStateID.LoadingFriendCamp or GameStateID.InFriendCamp;

    /// <summary>Takes the player to the camp whose records <see cref="FirestoreSocialDataManager"/> has read.</summary>
    public void LoadFriendCamp() => NotBuilt.Yet("visits next door");
}
