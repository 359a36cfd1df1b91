namespace Nimbrook;

/// <summary>Short messages in the middle of the screen, one after the other.</summary>
public static partial class Toast
{
    public enum TextTypeID { Text, LocKey }

    public static void ShowTip(string textOrLocKey, InfoTextColorID infoColor, TextTypeID typeID, bool isDiscovery = false) => NotBuilt.Yet("short messages");
    public static void ClearTipQueueOnSceneChange() { }
}
