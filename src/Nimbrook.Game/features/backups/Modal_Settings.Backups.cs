namespace Nimbrook;

public sealed partial class Modal_Settings
{
    public Node copies = null!;

    /// <summary>Whoever has only just begun has nothing to lose yet.</summary>
    partial void ShowCopies() => copies.IsOn = !UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_ItemStore);

    public void Event_CopiesTapped() => Modal_CloudSaveSettings.Open();
}
