namespace Nimbrook;

/// <summary>Over mist that horns can lift: how many it takes.</summary>
public sealed class Component_UnlockMist : Component_WorldPopup
{
    const string Template = "Prefabs/Vexa/DemonIslandUI/WorldUI_UnlockMist";
    const float AboveSign = 0.9f;

    public Label spendLabel = null!;                    // filled by the template

    static Component_UnlockMist? shown;

    Component_FogArea father = null!;

    public static void ShowOver(Component_FogArea area)
    {
        if (IsOpenOver(area.m_drawnObject) || Open<Component_UnlockMist>(area.m_drawnObject, Template, AboveSign) is not { } popup) return;

        (popup.father, shown) = (area, popup);
        int price = area.m_fogGoal!.TimesToComplete;
        popup.spendLabel.Text = $"{price}";
        Currencies.MarkPrice(popup.spendLabel, Currencies.IslandPower >= price);
        area.ShowHightScale();
    }

    /// <summary>For the lesson.</summary>
    public static void PointAtButton() => shown.Alive()?.TryAddArrow();

    public void OnClickRemoveFog()
    {
        var area = father;
        Leave();
        if (area) area.LiftWithHorns();
    }

    protected override void WasLeft()
    {
        if (father) father.CancelHightScale();
    }
}
