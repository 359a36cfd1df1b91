namespace Nimbrook;

// A tap on the sign tells what it asks for, or opens what is ready.
public sealed partial class Component_FogArea
{
    public void Tapped()
    {
        if (m_inCompletionPhase || isKeyedFog || DemonShipManager.DemonShipShowing) return;

        BrevinTween.PunchScale(m_drawnObject, "Tapped");
        if (IsAnyPremiumType) TapPremiumLand();
        else if (IsIslandStartLand || !HasEnough) TryShowFogGoalInfoPanel();
        else if (!Game.IsFlyDragonToUnFog) Unfog();
    }

    void TryShowFogGoalInfoPanel()
    {
        if (!UI_TutorManager.Instance.IsTutoring())
            UIManager.Show(new ModalDefinition_GoalFogInfo($"{Have} / {Need}", m_fogGoal!.HelpText, ""), ShowUIType.AddFirst);
    }

    /// <summary>Bought land opens by a tap.</summary>
    void TapPremiumLand() => TryShowFogGoalInfoPanel();
}
