namespace Nimbrook;

public partial class Globals
{
    const float SecondsUntilPower = 2, SecondsUntilPowerOfCreature = 4;      // what has just appeared is looked at first

    /// <summary>They stay with the widget wherever it goes.</summary>
    public static async Task<Node> CreateUIParticles(string particlePrefabName, Node uiToAttachTo)
    {
        var particles = await CreateFromPrefabAt(particlePrefabName, Vec3(GuiManager.GetUIParticleWorldSpacePositionOfGUI(uiToAttachTo)));
        particles.Add<Component_FollowUITarget>().Init(particles, uiToAttachTo);
        return particles;
    }

    /// <summary>The first from the middle of the lower edge of the screen, the others all over its upper half.</summary>
    public void PlayFireworks(int amount) => PlayFireworksAt(amount, OnScreen(0.5f, 0));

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
}
