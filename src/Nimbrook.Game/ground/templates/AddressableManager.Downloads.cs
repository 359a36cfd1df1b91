namespace Nimbrook;

// Content that is fetched while the game runs. All of it ships with the game, so a download is over when the call returns.
public static partial class AddressableManager
{
    const string Everything = "Download";
}
