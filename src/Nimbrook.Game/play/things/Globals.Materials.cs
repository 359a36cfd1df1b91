namespace Nimbrook;

// Materials that the whole game shares. Each is made when it is first needed.
public sealed partial class Globals
{
    const int AboveThings = 3079;

    static Material? grey;

    /// <summary>Without colour: locked, or not to be had.</summary>
    public static Material Color_vary => Shared(ref grey, "Color_vary", AboveThings, saturation: 0);

    static Material Shared(ref Material? material, string address, int queue, float saturation, float brightness = 1)
    {
        if (!material) material = Assets.Get<Material>(address).Alive() ?? new Material { Queue = queue, Saturation = saturation, Brightness = brightness };
        return material!;
    }
}
