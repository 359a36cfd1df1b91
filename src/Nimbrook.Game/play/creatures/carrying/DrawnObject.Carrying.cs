namespace Nimbrook;

// Carried by a being. Where it belongs is decided by whoever holds it; here it only moves over.
public partial class DrawnObject
{
    const float k_CarryObjectSize = 0.4f;               // of its longer side
    const string Hands = "Figure/body";

    static readonly Vector3 inHands = new(-0.28f, -0.02f, -0.02f), onHead = new(0, 0, -0.02f);

    public void YouAreBeingCarried(Being carrier)
    {
        VacateMetaCell();
        SetMatchState(MatchStateID.BeingCarried);
        SetLocalScaleToXOnLargestSide(k_CarryObjectSize);
        var hands = carrier.Node.Child(Hands);
        m_root!.Attach(hands ? hands : carrier.m_localPositionAnimTarget, keepWorld: false);
        m_root.Position = hands ? inHands : onHead with { Y = carrier.Height };
        ObjectAnim.PlayNewObjectAppear(this, resetToRestingScaleFirst: false);
        Node.Below<ShadowCompanion>(hidden: true).Alive()?.TurnOffShadow();
    }

    /// <summary>The cells are its own at once; falling only shows it.</summary>
    public void BeDroppedFromCarry(MetaCell target)
    {
        ReleaseFromCarrier();
        if (!RequiresCellPlacement)
        {
            SetRootPosition(target.Center);
            ObjectAnim.PlayDropFromCarry_ScaleUpOnly(this);
        }
        else if (OccupyMetaCell(target)) ObjectAnim.PlayDropFromCarry(this, target.Center);
        AudioPlayer.PlaySound("SFX_Bundle_DropFromCarryHitGround");
        Node.Below<ShadowCompanion>(hidden: true).Alive()?.TurnOnShadow();
        Game.Instance.Alive()?.SaveLevelOrCamp(0, force: false);
    }

    public void YouAreGoingToBeDroppedIntoLootOrbFromCarry() => ReleaseFromCarrier();

    void ReleaseFromCarrier()
    {
        m_root!.Attach(null);
        (m_root.Scale, m_root.Rotation) = (Vector3.One, Quaternion.Identity);
        SetMatchState(MatchStateID.Idle);
    }
}
