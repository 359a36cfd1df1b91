namespace Nimbrook;

public sealed partial class UIPanel_MainPanel
{
    const float SecondsOfHornArrow = 5;

    public Node Arrow_Orange_Bouncing = null!;          // below the horns

    Routine? endOfHornArrow;

    public void HornsTapped()
    {
        Arrow_Orange_Bouncing.IsOn = false;
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_Rules_Horn);
    }

    /// <summary>There are too few.</summary>
    internal void PointAtHorns()
    {
        Arrow_Orange_Bouncing.IsOn = true;
        endOfHornArrow?.Stop();
        endOfHornArrow = DelayInvoke.DelayDo(() => Arrow_Orange_Bouncing.Alive()?.IsOn = false, SecondsOfHornArrow);
    }

    public void VigourTapped() => UI_EnergyShop_Btn.Event_Click();
}
