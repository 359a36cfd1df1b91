namespace Nimbrook.Tests;

/// <summary>An open board on which the flowers of the game merge.</summary>
static class MergeBoard
{
    public static PlayedBoard Of(int width, int height)
    {
        MatchRecipe.Load(DrawnSheet.Of("""
            Match Input Item | Default Output
            Dreamflower_1 | Dreamflower_2
            Dreamflower_2 | Dreamflower_3
            Dragon_Rock_0 | Dreamflower_3
            Dreamflower_Broken | Nothing
            Life_Essence_Root | Dreamflower_3
            """));
        MatchObjectDefinition.Load(DrawnSheet.Of("""
            Prefab | W | H | Off-Grid | Saves | Can Drag | Can Select | Categories | Is Soul Egg | Strength
            Dreamflower_1 | 1 | 1 |  | x | x | x | | |
            Dreamflower_2 | 1 | 1 |  | x | x | x | | |
            Dreamflower_3 | 1 | 1 |  | x | x | x | | |
            Dreamflower_Broken | 1 | 1 |  | x | x | x | | |
            Dragon_Rock_0 | 1 | 1 |  | x | x | x | Eggs | |
            Element_SoulEgg_5 | 1 | 1 |  | x | x | x | | x |
            Life_Essence_Root | 1 | 1 | x | x | x | x | | |
            Loot_Orb_1_Root | 1 | 1 | x | x | x | x | | |
            Life_Particle_1_Root | | | x | x | | | LifeParticles | | 1
            Life_Particle_2_Root | | | x | x | | | LifeParticles | | 4
            """));
        Component_FilledWithDeath.AddDeadLevel(1, 2, 0.6f, 1.1f, 5);
        Component_FilledWithDeath.AddDeadLevel(2, 6, 0.4f, 1.1f, 12);
        return new(string.Join('\n', Enumerable.Repeat(string.Join(' ', Enumerable.Repeat('.', width)), height)));
    }

    public static int Count(string kind) => DrawnObject.GetDefObject(kind)?.Count ?? 0;
}
