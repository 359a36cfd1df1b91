namespace Nimbrook;

public static class QmDeviceInfo
{
    /// <summary>Whether rounded corners and a notch take something of the screen.</summary>
    public static bool IsPhoneX() => false;
}
