namespace Nimbrook.Art;

/// <summary>A wood with everything that is its own: what is found there and merges, who lives there, and what its clearing looks like.</summary>
sealed record Wood(Chain Finds, Dragons.Breed Friend, WoodGlade.Look Glade)
{
    public string Name => Finds.Name;
}

static class Woods
{
    public static readonly Wood[] All =
    [
        GingerWood.Wood,
        WoolWood.Wood,
        SongWood.Wood,
        ChessWood.Wood,
        SnailWood.Wood,
        LilyWood.Wood,
        BumbleWood.Wood,
        CactusWood.Wood,
        SherbetWood.Wood,
        ParrotWood.Wood,
    ];
}
