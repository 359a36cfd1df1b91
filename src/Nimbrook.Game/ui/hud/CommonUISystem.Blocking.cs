namespace Nimbrook;

// When the interface takes no touches.
public sealed partial class CommonUISystem
{
    public static bool IsOpeningCloudShowing => false;      // the clouds of the first arrival at home

    public static bool InputBlock => NotBuilt.Yet("blocked input", false);
    public void BlockAllInputEvent(bool block) => NotBuilt.Yet("blocked input");
}
