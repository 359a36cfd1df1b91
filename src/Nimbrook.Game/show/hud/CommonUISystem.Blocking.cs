namespace Nimbrook;

// When the interface takes no touches.
public sealed partial class CommonUISystem
{
    public Node Obj_BlockAllInput = null!;                  // covers the screen

    /// <summary>From the start until the clouds of the first arrival have parted.</summary>
    public static bool IsOpeningCloudShowing { get; internal set; }

    public static bool InputBlock { get; private set; }

    /// <summary>Refused while the player chooses his rewards or looks round the shops, for he could not go on.</summary>
    public void BlockAllInputEvent(bool block)
    {
        if (block && (bringHomeMenu.Alive()?.Node.IsShown == true || UIManager.IsShown(Consts.UIPanel_UberShop))) return;

        InputBlock = Obj_BlockAllInput.IsOn = block;
    }
}
