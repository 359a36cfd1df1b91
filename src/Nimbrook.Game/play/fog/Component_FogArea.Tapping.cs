namespace Nimbrook;

// A tap on the sign tells what it asks for, or opens what is ready.
public sealed partial class Component_FogArea
{
    public void Tapped()
    {
        if (IsOnShore)
        {
            TappedOnShore();
            return;
        }
        if (m_inCompletionPhase || isKeyedFog || DemonShipManager.Instance.DemonShipShowing) return;

        BrevinTween.PunchScale(m_drawnObject, "Tapped");
        if (IsLeafActivityFog) TapLeafArea();
        else if (ExLandC.Under(this) is { } land) TryShowRichLand(land);
        else if (IsLocked) FloatingText.CreateInfoText(LanguageManager.GetText("Mist/Locked_RichLand"), InfoTextColorID.Blue, m_drawnObject);
        else if (!HasEnough) TryShowFogGoalInfoPanel();
        else if (!Game.IsFlyDragonToUnFog) Unfog();
    }

    void TryShowRichLand(ExLandC.Land land)
    {
        if (!UI_TutorManager.Instance.IsTutoring()) ExLandC.Instance.TryShowPremiumLandFogGoalInfoPanel(HasEnough, land.SaveId);
    }

    void TryShowFogGoalInfoPanel()
    {
        if (!UI_TutorManager.Instance.IsTutoring())
            UIManager.Show(new ModalDefinition_GoalFogInfo($"{Have} / {Need}", m_fogGoal!.HelpText, ""), ShowUIType.AddFirst);
    }
}
