namespace Nimbrook;

public sealed partial class InLevel_UIEventHandler
{
    /// <summary>Pause, start again or leave.</summary>
    public void LevelOptionsButtonClicked(bool challengePurchaseRejected = false) => NotBuilt.Yet("the options of a level");
}
