namespace Nimbrook;

// A key on its way into its lock.
public partial class DrawnObject
{
    const float SecondsBeforeLook = 0.3f, SecondsBeforeKeyFlies = 0.8f, SlowerWithKey = 2.5f;

    bool IsReadyJumpToUnlockFog;

    public void FlyToKeyObjAndUnlockFog(MetaCell keyhole)
    {
        if (OccupyMetaCell(keyhole)) Game.Instance.Run(WaitFlyToKeyObjAndUnlockFog());
    }

    /// <summary>Input waits, whatever becomes of the key.</summary>
    IEnumerator<Wait> WaitFlyToKeyObjAndUnlockFog()
    {
        CommonUISystem.Instance.BlockAllInputEvent(true);
        try
        {
            yield return Wait.Seconds(SecondsBeforeLook);
            CameraManager.Instance.SetFollowTarget(this, useGlide: true);
            yield return Wait.Seconds(SecondsBeforeKeyFlies);
            if (!this) yield break;

            IsReadyJumpToUnlockFog = true;
            AudioPlayer.PlaySound("object_drop");
            SetMatchState(MatchStateID.JumpToCell);
            IsReadyJumpToUnlockFog = false;
            yield return Wait.Until(() => !this || MatchState != MatchStateID.JumpToCell);
        }
        finally { CommonUISystem.Instance.BlockAllInputEvent(false); }
    }
}
