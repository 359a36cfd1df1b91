namespace Nimbrook;

/// <summary>For things and words that are shown on panels.</summary>
public static partial class Extensions
{
    /// <summary>Where icons are that belong to no object.</summary>
    const string Icons = "Icons/";

    static void Rest(WidgetTween tweener, bool forward)
    {
        tweener.Play(forward);
        tweener.Finish();
        tweener.Reset();
    }

    /// <summary>As a mark in the text of a label: "[FF0000FF]".</summary>
    public static string ToStringForVexa(this Color color)
    {
        return $"[{Byte(color.R):X2}{Byte(color.G):X2}{Byte(color.B):X2}{Byte(color.A):X2}]";

        static int Byte(float share) => (int)Math.Round(share * 255.0);
    }
}
