namespace Nimbrook;

// What steps show.
public sealed partial class UI_TutorManager
{
    /// <summary>The dark above the whole screen.</summary>
    public Image ShowMask()
    {
        tutorMaskPanel.Node.IsOn = true;
        return tutorMaskPanel.MaskLayer_;
    }

    public void HideMask() => tutorMaskPanel.Node.IsOn = false;

    /// <summary>In the dialog of the tutorials, which goes on when the last page was tapped. Without such a tip it goes on at once.</summary>
    public void ShowTomeTip(string tipId, float goNextTutorDelay) => NotBuilt.Yet("tutorials");

    public void EndTomeTip() => NotBuilt.Yet("tutorials");
}
