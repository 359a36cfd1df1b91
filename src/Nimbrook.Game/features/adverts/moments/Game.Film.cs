namespace Nimbrook;

public sealed partial class Game
{
    partial void BeforeGoodbye()
    {
        if (!LocalDB.IsNewUpgradePlayer) InterstitialAD.Exit.ShowAD();
    }
}
