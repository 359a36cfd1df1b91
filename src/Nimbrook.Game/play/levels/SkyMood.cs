namespace Nimbrook;

/// <summary>What a sky does to the place under it.</summary>
public sealed class SkyMood : Component
{
    public Color Sunlight = Color.White, Shade;         // both lie over the land
    public Color Mist = Color.White;                    // over the lilac of the mist
    public float Lamps;                                 // how brightly lights shine: 0 by day, 1 in the dark
    public string Evening = "sky_dusk";               // what a driftland's sky becomes while its lanterns are lit
}
