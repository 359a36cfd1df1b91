namespace Nimbrook;

// An arrow over things of which nobody knows yet that they can be tapped.
public partial class DrawnObject
{
    const float ArrowInFront = -0.5f, ArrowAbove = 0.1f;

    Node? m_tapArrow;

    static bool HasArrowOfLesson(string? name) => UI_TutorManager.Instance is var lessons && name switch
    {
        PrefabDB.kPrefabName_LifeEssence => lessons.GetTutorState(TutorStep.SD_TapBall),
        "Elf_CrimsonElvess_Nest_Tutorial" => lessons.GetTutorState(TutorStep.Tome_TapEggNests),
        PrefabDB.kPrefabName_Currency_Emblems => lessons.GetTutorState(TutorStep.Tip_TapCoin),
        _ => false,
    };

    /// <summary>Over one object of its kind, as long as none has been tapped, unless somebody insists.</summary>
    public void TryAddBigTapArrow(bool showEvenIfItemTypeHadArrowBefore = false, float scale = 1)
    {
        if (m_tapArrow || Game.GameState == GameStateID.InFriendCamp || Definition is not { TapBehavior: not null } kind || !AvailableForGeneralUse || !HasTapsAvailable()) return;
        if (!showEvenIfItemTypeHadArrowBefore && (!kind.ShowTapArrowBeforeFirstTap || kind.EverTapped || DrawnObjectLists[kind].Exists(static one => one.m_tapArrow)) || HasArrowOfLesson(GetPrefabName)) return;
        PutArrow(PrefabDB.kPrefabName_TapArrow, scale);
    }

    /// <summary>It works for the brooklings when it is tapped twice.</summary>
    public void TryAddDoubleTapArrow()
    {
        if (!m_tapArrow && AvailableForGeneralUse) PutArrow(PrefabDB.kPrefabName_DoubleTapArrow, 1);
    }

    /// <summary>To show the way, whatever it is. It goes after some seconds; with none it stays until somebody takes it away.</summary>
    public void AddTapArrowObstacle(float liveTime)
    {
        if (m_tapArrow) return;

        PutArrow(PrefabDB.kPrefabName_TapArrow, 1);
        if (liveTime > 0 && m_tapArrow) m_tapArrow!.Destroy(afterSeconds: liveTime);
    }

    void PutArrow(string template, float scale)
    {
        if (PrefabDB.Find(template).Alive()?.Create() is not { } arrow) return;

        PutArrow(arrow);
        arrow.Scale = new(scale);
    }

    void PutArrow(Node arrow)
    {
        m_tapArrow = arrow;
        arrow.Attach(m_localPositionAnimTarget, keepWorld: false);
        arrow.Position = new(0, DrawnCenter.Y + HalfHeight - DrawnY + ArrowAbove, ArrowInFront);
    }

    public void TryRemoveTapArrow()
    {
        m_tapArrow.Alive()?.Destroy();
        m_tapArrow = null;
    }
}
