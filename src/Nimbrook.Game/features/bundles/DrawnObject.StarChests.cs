namespace Nimbrook;

public partial class DrawnObject
{
    const int GemsPerStep = 100;

    /// <summary>The setting that lets star chests fall also says what they cost: with 1 what their row says, with each further one more.</summary>
    partial void ChangeTapPrice(ref int gems)
    {
        if (gems > 0 && HasCategory(CategoryID.TreasureChests) && StarChests.IsOne(Definition!.PrefabName)) gems = Math.Max(0, gems + (NimbrookAppConfig.PREMIUM_TIMED_BUNDLE_CHESTS_STATE - 1) * GemsPerStep);
    }
}
