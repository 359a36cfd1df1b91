namespace Nimbrook;

// Its stars, and a sign when it can be collected.
public sealed partial class CastleObject
{
    const float InFrontOfIt = -0.3f;

    Component_CastleStar? starComponent;
    Component_ShowLoot? m_showReward;
    Node? m_collectParticle, m_idleParticle;
    int celebrated;                                     // the star that the player has been told of

    public override void TouchScale()
    {
        base.TouchScale();
        starComponent.Alive()?.TouchScale();
    }

    public override void TouchStop()
    {
        base.TouchStop();
        starComponent.Alive()?.TouchStop();
    }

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

        ShowLight(ref m_collectParticle, isReady, "ParticleSystem_DemonIsland_CastleClaim");
        ShowLight(ref m_idleParticle, !isReady && isResting, "ParticleSystem_DemonIsland_CastleStand");
    }

    void ShowLight(ref Node? light, bool isOn, string name)
    {
        if (isOn == (bool)light) return;

        if (!isOn) light!.Destroy();
        else if (PrefabDB.Find(name).Alive()?.Create(m_root) is { } made)
        {
            made.Position = new(0, 0, InFrontOfIt);
            light = made;
        }
    }

    void HideSigns()
    {
        starComponent.Alive()?.Node.Destroy();
        m_showReward.Alive()?.Leave();
    }
}
