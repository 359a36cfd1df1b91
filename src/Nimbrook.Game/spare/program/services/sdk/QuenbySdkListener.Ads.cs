namespace Nimbrook;

public partial class QuenbySdkListener
{
    /// <summary>Nobody hears of adverts any more.</summary>
    public static void ClearOnAdEvent() => OnAdEvent = null;
}
