namespace Nimbrook;

public sealed partial class Component_Vexa_UI_BuffMonitor
{
    public void Event_BuffClick() => UIPanel_Birthday_Buff.Show();
}
