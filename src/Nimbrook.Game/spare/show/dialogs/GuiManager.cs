namespace Nimbrook;

public partial class GuiManager
{
    public const string k_SortingLayer_UI = "Screen UI", k_SortingLayer_Default = "Default";
    public static void WarningMessage(string message) => Log.Warn(message);
}
