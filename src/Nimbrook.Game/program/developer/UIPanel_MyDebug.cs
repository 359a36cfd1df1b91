namespace Nimbrook;

/// <summary>For developers: the cheats that are needed most, a button each.</summary>
public sealed partial class UIPanel_MyDebug : PopupUIBase
{
    public const string Address = "Prefabs/Vexa/Popup/UIPanel_MyDebug";

    public Grid _grid = null!;
    public UI_Debug_Button _prefabBtn = null!;

    public override void InitPanel()
    {
        base.InitPanel();
        InitBtn();
    }

    void InitBtn()
    {
        CreateButton("+ gems", static () => Cheats.AddGems());
        CreateButton("+ life orb", Cheats.AddLifeOrb);
        CreateButton("Finish a star goal", Cheats.CompleteOneStarGoal);
        CreateButton("Win all levels", Cheats.FinishAllLevel);
        AddTasksButton();
        CreateButton("Goods for the island", Cheats.AddIslandGoods);
        CreateButton("22 loot balls", Cheats.CreateManyLootBalls);
        CreateButton("+ clip ticket", Cheats.AddClipTicket);
        if (GameCfgC.GetAppId() == AppId.TapTap) AddAchievementButtons();
    }

    void AddAchievementButtons()
    {
        CreateButton("Show achievements", Cheats.ShowAchievements);
        CreateButton("An achievement's step", static () => Cheats.AddAchievementSteps());
        CreateButton("Begin an achievement anew", static () => Cheats.SetAchievementSteps());
        CreateButton("Reach an achievement", static () => Cheats.ReachAchievement());
    }

    partial void AddTasksButton();

    void CreateButton(string label, Func<string> cheat)
    {
        var button = _prefabBtn.Node.Copy(_grid.Node).Get<UI_Debug_Button>()!;
        button.Node.IsOn = true;
        button.SetInfo(label, () => Cheats.Tell(cheat()));
    }
}

/// <summary>One of them.</summary>
public sealed class UI_Debug_Button : Component
{
    public Label label = null!;

    public void SetInfo(string text, Action action)
    {
        label.Text = text;
        Node.On().Tapped = _ => action();
    }
}
