namespace Nimbrook;

public sealed partial class UIManager
{
    /// <summary>Runs once, when the camp is shown after a level.</summary>
    public Action? returnHomeCallBack;
}
