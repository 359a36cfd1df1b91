namespace Nimbrook;

public sealed partial class Component_OnTapBehavior
{
    /// <summary>Never uses up a tap.</summary>
    public bool CustomCall_OnTapRazuShip()
    {
        UIPanel_DailyQuest_new.Show();
        return false;
    }
}
