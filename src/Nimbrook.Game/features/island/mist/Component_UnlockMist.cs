namespace Nimbrook;

/// <summary>Over mist that horns can lift: how many it takes.</summary>
public sealed class Component_UnlockMist : Component_WorldPopup
{
    const string Template = "Prefabs/Vexa/DemonIslandUI/WorldUI_UnlockMist";
    const float AboveSign = 0.9f;

    public Label spendLabel = null!;                    // filled by the template

    static Component_UnlockMist? shown;

    ShoreMist? mist;

    public static void ShowOver(ShoreMist mist)
    {
        if (IsOpenOver(mist.Area.m_drawnObject) || Open<Component_UnlockMist>(mist.Area.m_drawnObject, Template, AboveSign) is not { } popup) return;

        (popup.mist, shown) = (mist, popup);
        int price = mist.Area.Need;
        popup.spendLabel.Text = $"{price}";
        Currencies.MarkPrice(popup.spendLabel, Currencies.IslandPower >= price);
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
        if (mist?.Area) mist.CancelHightScale();
    }
}
