namespace Nimbrook;

/// <summary>Whether each creature tells of its own power, or the change of the whole camp is told.</summary>
public enum DragonPowerHeadlineStyleID { SpecificToEveryDragon, OverallDelta }

// Effects over the interface, fireworks, and calls that a change of the scene may stop.
public sealed partial class Globals
{
    const float ParticleTurn = 66, FireworkDepth = -5;
    const float SecondsUntilPower = 2, SecondsUntilPowerOfCreature = 4;      // what has just appeared is looked at first
    const string Firework = "FireworksFX";
    static readonly RangeF secondsBetweenFireworks = new(0.2f, 0.4f);

    /// <summary>In front of the widget, in the middle of the parent or of the world.</summary>
    public static async Task<Node> CreateParticlesOverUI(string particlesPrefabName, Widget uiToCreateParticlesOver, Node? parentParticlesTo = null)
    {
        var particles = await CreateFromPrefabAt(particlesPrefabName, Vector3.Zero);
        particles.Turn = ParticleTurn;
        SetLayerOnAll(particles, uiToCreateParticlesOver.Node.Group);
        particles.Attach(parentParticlesTo);
        particles.Position = Vector3.Zero;
        particles.Add<Component_RenderQueueModifier>().Init(uiToCreateParticlesOver, RenderQueueModifierID.FRONT);
        return particles;
    }

    /// <summary>They stay with the widget wherever it goes.</summary>
    public static async Task<Node> CreateUIParticles(string particlePrefabName, Node uiToAttachTo)
    {
        var particles = await CreateFromPrefabAt(particlePrefabName, Vec3(GuiManager.GetUIParticleWorldSpacePositionOfGUI(uiToAttachTo)));
        particles.Add<Component_FollowUITarget>().Init(particles, uiToAttachTo);
        return particles;
    }

    /// <summary>The first from the middle of the lower edge of the screen, the others all over its upper half.</summary>
    public void PlayFireworks(int amount) => PlayFireworksAt(amount, OnScreen(0.5f, 0));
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

    /// <summary>How much the power of the camp has changed, said over the one who changed it. Only when creatures don't say it themselves.</summary>
    public void Specific_ThrowDragonPowerFloatingText(DrawnObject? dragonPowerOwnerToShowOver, int deltaToShow)
    {
        if (dragonPowerOwnerToShowOver && DrawnObject.DragonPowerHeadlineStyle == DragonPowerHeadlineStyleID.OverallDelta && Game.InAHomeArea)
            Run(SayPower(dragonPowerOwnerToShowOver, deltaToShow));
    }

    static IEnumerator<Wait> SayPower(DrawnObject owner, int delta)
    {
        var place = owner.Position3D;
        yield return Wait.Seconds(owner is Being ? SecondsUntilPowerOfCreature : SecondsUntilPower);
        if (Game.InAHomeArea) FloatingText.CreateDragonPowerUpAtLocation(owner ? owner.Position3D : place, delta);
    }

    public void WaitThenDo(float seconds, Action actionOnComplete, bool abortIfSceneChanges) => Run(Later(seconds, actionOnComplete, abortIfSceneChanges));

    static IEnumerator<Wait> Later(float seconds, Action action, bool abortIfSceneChanges)
    {
        var scene = Scene.Active;
        yield return Wait.Seconds(seconds);
        if (!abortIfSceneChanges || Scene.Active == scene) action();
    }
}
