namespace Nimbrook;

// Its stars, and a sign when it can be collected.
public sealed partial class CastleObject
{
    const float InFrontOfIt = -0.3f, Stretched = 1.04f, SecondsToStretch = 0.45f;
    const string Longing = "Longing";

    Component_CastleStar? starComponent;
    Component_ShowLoot? m_showReward;
    Node? m_collectParticle, m_idleParticle;
    int celebrated;                                     // the star that the player has been told of

    /// <summary>The player holds something for it, or no longer.</summary>
    public void TouchScale()
    {
        if (!IsUpLevel) return;

        starComponent.Alive()?.TouchScale();
        Tween.Scale(Node, m_restingScale * new Vector3(1, Stretched, 1), SecondsToStretch).With(Ease.InOutQuad, Repeat.PingPong).Named(Longing);
    }

    public void TouchStop()
    {
        starComponent.Alive()?.TouchStop();
        Tween.Stop(Node, Longing);
        Tween.Scale(Node, m_restingScale, SecondsToStretch).With(Ease.InOutQuad);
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
