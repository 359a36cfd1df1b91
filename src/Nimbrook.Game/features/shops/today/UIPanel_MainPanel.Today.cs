namespace Nimbrook;

public sealed partial class UIPanel_MainPanel
{
    public UI_DailySale DailySale = null!;                      // from the template
}
