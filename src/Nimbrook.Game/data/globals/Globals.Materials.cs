namespace Nimbrook;

// Materials that the whole game shares. Each is made when it is first needed.
public sealed partial class Globals
{
    const int AboveThings = 3079;

    static Material? grey, plain, greyOnPanels;

    /// <summary>Without colour: locked, or not to be had.</summary>
    public static Material Color_vary => Shared(ref grey, "Color_vary", AboveThings, saturation: 0);
    public static Material Sprite_Default => Shared(ref plain, "SpriteDefault", AboveThings, saturation: 1);
    public static Material UI_UberShop_GrayMat => Shared(ref greyOnPanels, "Unlit_Gray", 3000, saturation: 0);

    static Material Shared(ref Material? material, string address, int queue, float saturation)
    {
        if (!material) material = Assets.Get<Material>(address).Alive() ?? new Material { Queue = queue, Saturation = saturation };
        return material!;
    }
}
