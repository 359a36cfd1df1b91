namespace Nimbrook;

// Addresses of its panels.
public static partial class Consts
{
    public const string Bar_Pharaoh = "Prefabs/Vexa/Event/Bar_Pharaoh";

    public const string Beauty_HeartRules = "Beauty_HeartRules";
}
