namespace Nimbrook;

public partial class Monster
{
    /// <summary>Also from its bed, from the rock at which it knocks, and with full hands: the camp stands still behind the book, so nobody gets ready there.</summary>
    internal bool CanComeToMerge => !AwayFromHome;

    /// <summary>What it carries it sets down first.</summary>
    internal void ComeToMerge()
    {
        if (InAHome) TryEjectFromHome();
        else SetToIdleIfInterruptible(allowForceDropOfItem: true).Forget();
    }
}
