namespace Nimbrook;

public sealed partial class Game
{
    /// <summary>Changes the board together with what is stored beside it: a program that is stopped has both or neither. False, with nothing changed, while nothing can be saved.</summary>
    public static bool ChangeAndSave(Action change)
    {
        if (Instance.Alive()?.CurrentLevel is not { } place || place.LevelComplete && !InAHomeArea || QmSaveLoad.BlockSave(true)) return false;

        using (App.Settings.Transaction())
        {
            change();
            SaveLevel(place);
        }
        return true;
    }
}
