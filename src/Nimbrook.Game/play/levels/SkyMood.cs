namespace Nimbrook;

/// <summary>What a sky does to the place under it.</summary>
public sealed class SkyMood : Component
{
    public Color Sunlight = Color.White, Shade;         // both lie over the land
    public Color Mist = Color.White;                    // over the lilac of the mist
    public float Lamps;                                 // how brightly lights shine: 0 by day, 1 in the dark
    public Node Floating = null!;

    // What becomes of it on a driftland while its lanterns are lit, and in the camp when the sun goes down.
    public string Evening = "sky_dusk";
    public Color EveningMist = new(0.95f, 0.8f, 0.86f), EveningSunlight = new(1, 0.78f, 0.42f), EveningShade = new(1, 0.56f, 0.26f, 0.13f);
}
