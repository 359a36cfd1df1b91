namespace Nimbrook;

/// <summary>Whether each creature tells of its own power, or the change of the whole camp is told.</summary>
public enum DragonPowerHeadlineStyleID { SpecificToEveryDragon, OverallDelta }

// Effects over the interface, fireworks, and calls that a change of the scene may stop.
public sealed partial class Globals
{
    const float ParticleTurn = 66, FireworkDepth = -5;
    const string Firework = "FireworksFX";
    static readonly RangeF secondsBetweenFireworks = new(0.2f, 0.4f);

    /// <summary>In front of the widget, in the middle of the parent or of the world.</summary>
    public static async Task<Node> CreateParticlesOverUI(string particlesPrefabName, Widget uiToCreateParticlesOver, Node? parentParticlesTo = null)
    {
        var particles = await CreateFromPrefabAt(particlesPrefabName, Vector3.Zero);
        particles.Turn = ParticleTurn;
        SetLayerOnAll(particles, uiToCreateParticlesOver.Node.Group);
        particles.Attach(OutsideOfLists(parentParticlesTo));
        if (parentParticlesTo) particles.WorldPosition = parentParticlesTo!.WorldPosition;
        particles.Add<Component_RenderQueueModifier>().Init(uiToCreateParticlesOver, RenderQueueModifierID.FRONT);
        return particles;
    }

    /// <summary>A list that can be scrolled would cut it off.</summary>
    static Node? OutsideOfLists(Node? place)
    {
        var outside = place;
        for (var at = place; at; at = at!.Parent)
            if (at!.Get<Panel>() is { Clip: not null }) outside = at.Parent;
        return outside;
    }

    public void PlayFireworksAt(int amount, Vector2 worldPosition) => Run(Fireworks(amount, worldPosition));

    IEnumerator<Wait> Fireworks(int amount, Vector2 position)
    {
        var scene = Scene.Active;
        PlaySingleFireworkAt(false, position);
        for (int started = 1; started < amount; started++)
        {
            yield return Wait.Seconds(secondsBetweenFireworks.Random());
            if (Scene.Active != scene) yield break;

            PlaySingleFireworkAt(true, position);
        }
    }

    public void PlaySingleFireworkAt(bool scatterAroundScreen, Vector2 worldPosition)
    {
        var firework = CreateFromGameObject(PrefabDB.Find(Firework));
        if (!firework) return;

        firework.WorldPosition = new(scatterAroundScreen ? OnScreen(Random(0.1f, 0.9f), Random(0.5f, 1)) : worldPosition, FireworkDepth);
        AudioPlayer.PlaySound("FireWork");
    }

    /// <summary>A place of the world by shares of the screen's width and height.</summary>
    static Vector2 OnScreen(float x, float y) => Vec2(AtScreenPoint(Screen.Width * x, Screen.Height * y));

    public void WaitThenDo(float seconds, Action actionOnComplete, bool abortIfSceneChanges) => Run(Later(seconds, actionOnComplete, abortIfSceneChanges));

    static IEnumerator<Wait> Later(float seconds, Action action, bool abortIfSceneChanges)
    {
        var scene = Scene.Active;
        yield return Wait.Seconds(seconds);
        if (!abortIfSceneChanges || Scene.Active == scene) action();
    }
}
