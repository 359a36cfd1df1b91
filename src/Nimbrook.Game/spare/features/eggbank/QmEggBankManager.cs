namespace Nimbrook;

public static partial class QmEggBankManager
{
    /// <summary>Nothing lays eggs into it by itself.</summary>
    public static bool IsFeatureActive => false;
}
