namespace Nimbrook;

// Light that was not needed here flies on to other dead land.
public sealed partial class Component_FilledWithDeath
{
    const int k_maxLifeParticlesBeforeDynamicParticle = 40;   // on the board; then one strong one carries all that is left
    const float GrowthOfStrongLight = 0.25f;                  // for each tenfold of what it carries

    void CreateLifeParticlesIfOverhealed()
    {
        float left = surplus;
        surplus = 0;
        if (left <= 0 || Game.GameState != GameStateID.InLevel) return;

        int lights = DrawnObject.CategoryObjects.TryGetValue(CategoryID.LifeParticles, out var all) ? all.Count : 0;
        for (int budget = Math.Max(1, k_maxLifeParticlesBeforeDynamicParticle - lights); left > 0 && budget > 0; budget--)
        {
            string? name = budget == 1 ? PrefabDB.kPrefabName_DynamicLifeParticle : GetLargestLifeParticleForStrength(left);
            if (name == null || DrawnObject.Make(name) is not { } light) return;

            if (budget == 1)
            {
                light.m_dynamicStrength = left;
                light.ScaleRestingScale(1 + GrowthOfStrongLight * MathF.Log10(left));
                light.RestoreLocalScale();
            }
            left -= light.Strength;
            light.SetRootPosition(root.WorldPosition.X, root.WorldPosition.Y, 0);
            light.Initialize();
        }
    }

    /// <summary>Less than the weakest light is lost.</summary>
    static string? GetLargestLifeParticleForStrength(float strength)
    {
        string? best = null;
        foreach (string name in PrefabDB.kPrefabNames_LifeParticles)
        {
            if (!MatchObjectDefinition.TryGetValue(name, out var kind) || kind.Strength <= 0 || kind.Strength > strength) break;

            best = name;
        }
        return best;
    }
}
