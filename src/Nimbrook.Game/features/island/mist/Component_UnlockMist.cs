namespace Nimbrook;

/// <summary>In place of the sign of mist that horns can lift: how many it takes.</summary>
public sealed class Component_UnlockMist : Component_WorldPopup
{
    const string Template = "Prefabs/Vexa/DemonIslandUI/WorldUI_UnlockMist";
    public Label spendLabel = null!;                    // filled by the template

    static Component_UnlockMist? shown;

    ShoreMist? mist;

    public static void ShowOver(ShoreMist mist)
    {
        var sign = mist.Area.m_drawnObject;
        if (IsOpenOver(sign) || Open<Component_UnlockMist>(sign, Template, -sign.TopAboveRoot) is not { } popup) return;

        (popup.mist, shown) = (mist, popup);
        int price = mist.Area.Need;
        popup.spendLabel.Text = $"{price}";
        Currencies.MarkPrice(popup.spendLabel, Currencies.IslandPower >= price);
        mist.Area.IsSignReplaced = true;
        mist.ShowHightScale();
    }

    /// <summary>For the lesson.</summary>
    public static void PointAtButton() => shown.Alive()?.TryAddArrow();

    public void OnClickRemoveFog()
    {
        Leave();
        if (mist?.Area) mist.LiftWithHorns();
    }

    protected override void WasLeft()
    {
        if (!mist?.Area) return;

        mist.Area.IsSignReplaced = false;
        mist.CancelHightScale();
    }
}
