namespace Nimbrook;

// "Show me": the panel closes, and the view goes to what brings the goal nearer now.
public sealed partial class UIPanelGoalInfo
{
    public void OnSearchGoalObj()
    {
        if (goal is { Errand: { } errand }) { ClickCloseBtnEvent(); errand.Go(); return; }
        if (IsAboutIslets(goal)) { ShowIslet(goal); return; }
        if (IsAboutGlow(goal)) { ShowWhatGlows(); return; }

        if (_chainGoal == null && goal is { TargetCategory: CategoryID.MonsterHouse or CategoryID.CoinStorage })
        {
            ClickCloseBtnEvent();
            Features.Run(static feature => feature.OpenShop, ShopTab.Build);     // there are none to find before they are built
            return;
        }
        if (goal != null && Ways.FirstFor(goal.GoalType) is { } first)
        {
            ClickCloseBtnEvent();
            UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/DemonIsland/FogUnlockTip").With(first.Name), UILayer.PopupFront);
            Ways.FindWayTo(first);
            return;
        }
        var found = _chainGoal is { } task ? Ways.Find(task.TargetPrefab != "" ? task.TargetPrefab : task.SearchTargetPrefab, task.TargetCategory, task.TaskType)
            : goal != null ? Pictured(goal).Alive() ?? Ways.Find(goal.PrefabName, goal.TargetCategory, goal.GoalType) : null;
        var toMake = MatchObjectDefinition.GetDefinition(_chainGoal is { TaskType: GameActionTypeID.Create } ? _chainGoal.TargetPrefab : goal is { GoalType: GameActionTypeID.Create or GameActionTypeID.Have } ? goal.PrefabName : "");
        ClickCloseBtnEvent();
        if (toMake != null && Lessons.WayToBrookling(toMake) is { } merge) { merge(); return; }
        if (found == null && goal != null && Ways.IsAboutEggs(goal.GoalType, goal.TargetCategory)) { UIPanel_GoalFogInfo_GoPanel.ShowWayToEggs(); return; }

        if (toMake != null && Ways.ShopFor(toMake) is { } shop) Features.Run(static feature => feature.OpenShop, shop.Tab);
        else Ways.TryFind(found, toMake);
    }

    /// <summary>Where a whole category would do, the picture tells what is meant: the nest, not the eggs that lie about already.</summary>
    static DrawnObject? Pictured(Goal goal) => goal is { PrefabName: "", GoalType: GameActionTypeID.Create } ? Ways.FindObj(DrawnObject.GetDefObject(goal.IconPrefabName)) : null;
}
