/*
 * Shares one grey material with panels through Instance, which is null until a component of this
 * type is created.
 */
namespace Nimbrook;

/// <summary>Holds what all panels share.</summary>
public sealed class GlobalAsset : Component
{
    public static GlobalAsset? Instance;

    public Material? grayMat;

    protected override void OnCreated()
    {
        Instance = this;
        InitUIGrayAsync();
    }

    public void InitUIGrayAsync() => grayMat = Globals.UI_UberShop_GrayMat;
}
