namespace Nimbrook;

public sealed partial class Component_OnTapBehavior
{
    /// <summary>Never uses up a tap: the balloon stays until its basket was emptied.</summary>
    public bool CustomCall_FlyADTapped()
    {
        if (UI_TutorManager.Instance.IsTutoring()) return false;

        VideoBalloonRewardSystem.Instance.Catch(m_owner);
        QmAnalyticsHelper.FirebaseTrackEvent("freeballoon_video_show");
        UIManager.Show(Consts.UIPanel_BalloonVideo);
        return false;
    }
}
