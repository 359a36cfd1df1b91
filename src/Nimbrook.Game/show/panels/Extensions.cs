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
}
