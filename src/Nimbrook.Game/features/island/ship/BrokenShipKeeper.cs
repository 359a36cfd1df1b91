namespace Nimbrook;

/// <summary>The wreck in the mist. A rudder makes a boat of it.</summary>
public sealed partial class BrokenShipKeeper : Component
{
    const float SecondsUntilSwap = 0.25f, SecondsOfSparks = 1.75f;

    public static BrokenShipKeeper? instance;

    public Node shipRigel = null!, switchParticle = null!;

    protected override void OnCreated() => instance = this;

    public void HitCallBack() => Run(Mending());

    IEnumerator<Wait> Mending()
    {
        instance = null;
        switchParticle.IsOn = true;
        AudioPlayer.PlaySound("Ship_Appear");
        yield return Wait.Seconds(SecondsUntilSwap);

        shipRigel.IsOn = false;
        DemonIslandManager.Instance.OnEnterCampHome();
        yield return Wait.Seconds(SecondsOfSparks);

        Node.Destroy();
    }
}

public sealed partial class Component_OnTapBehavior
{
    /// <summary>It repairs the wreck.</summary>
    public bool CustomCall_RudderTapped()
    {
        if (m_owner.Selected) m_owner.Deselect();
        if (BrokenShipKeeper.instance.Alive() is { } wreck) m_owner.TryFlyToUIAtWorldLocation(wreck.Node, wreck.HitCallBack);
        else m_owner.TrySetToSetToDying(DeathReasonID.ReachedTarget, instakillOverride: true);
        return false;
    }
}
