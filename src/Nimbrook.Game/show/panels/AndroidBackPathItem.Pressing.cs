namespace Nimbrook;

// One press of Escape does one thing.
public sealed partial record AndroidBackPathItem
{
    static readonly string[] toAnswer = [.. Features.All.SelectMany(static feature => feature.PanelsToAnswer)];

    public static void AndroidBackButtonPressed()
    {
        if (OutsideTap.TakesEscape || ChangeAnimation.TakesEscape()) return;
        if (!UI_TutorManager.Instance.IsAside && (TomeTip.TakesEscape() || UI_TutorManager.Instance.IsTutoring())) return;
        if (CommonUISystem.InputBlock) return;

        var front = UIManager.Instance.GetLastShowingUI();
        if (front)
        {
            if (!toAnswer.Contains(front._prefabName)) front.TapBeside();
        }
        else if (Component_Vexa_IsModal.AreAnyPopupsShowing || MasterObjectMover.Instance.TakesEscape() || Game.InAnEventArea || Game.InDemonIsland) return;
        else if (!Game.InAHomeArea) InLevel_UIEventHandler.Instance.BackKeyPressed();
        else if (!Features.All.Any(static feature => feature.Leaving?.Invoke() == true)) Game.Instance.Quit();
    }
}
