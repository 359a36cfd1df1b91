namespace Nimbrook;

// Its stars, and a sign when it can be collected.
public sealed partial class CastleObject
{
    const float InFrontOfIt = -0.3f;

    Component_CastleStar? starComponent;
    Component_ShowLoot? m_showReward;
    Node? m_collectParticle;
    int celebrated;                                     // the star that the player has been told of

    public void TouchScale() => starComponent.Alive()?.TouchScale();
    public void TouchStop() => starComponent.Alive()?.TouchStop();

    protected override void ShowSigns(bool isResting)
    {
        if (!starComponent) starComponent = Component_CastleStar.Over(this);

        bool isReady = isResting && IsCollect && WorkEnd is null && !HasCustomLoot && !Component_WorldPopup.IsOpenOver(this) && GetPieceDefinition() is { Price: not null };
        if (isReady && !m_showReward && GetPieceDefinition()?.GetEgg1PrefabName(Definition!) is { } egg) m_showReward = Component_ShowLoot.Over(this, [egg]);
        else if (!isReady && m_showReward)
        {
            m_showReward!.Leave();
            m_showReward = null;
        }

        if (isReady == (bool)m_collectParticle) return;

        if (!isReady) m_collectParticle!.Destroy();
        else if (PrefabDB.Find("ParticleSystem_DemonIsland_CastleClaim").Alive()?.Create(m_root) is { } light)
        {
            light.Position = new(0, 0, InFrontOfIt);
            m_collectParticle = light;
        }
    }

    void HideSigns()
    {
        starComponent.Alive()?.Node.Destroy();
        m_showReward.Alive()?.Leave();
    }
}
