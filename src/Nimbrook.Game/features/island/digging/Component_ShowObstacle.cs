namespace Nimbrook;

/// <summary>Over a rock: what the next step costs, and how many are left.</summary>
public sealed class Component_ShowObstacle : Component_WorldPopup
{
    public Label lab_EnergyCost = null!;                // filled by the template
    public Component_Progress_Green progress_Green = null!;
    public Image paper = null!;

    const float RoomForSteps = 54;

    static Component_ShowObstacle? shown;

    ObstacleObject Rock => (ObstacleObject)BindObject;

    public static void ShowOver(ObstacleObject rock)
    {
        if (IsOpenOver(rock) || Open<Component_ShowObstacle>(rock, Consts.WorldUI_ObstacleClear) is not { } popup) return;

        shown = popup;
        IslandPrice.Write(popup.lab_EnergyCost, rock.NextPrice);
        bool hasSteps = rock.Definition!.ItemLevel > 1;
        popup.progress_Green.Node.IsOn = hasSteps;
        if (!hasSteps) popup.paper.Size -= new Vector2(0, RoomForSteps);
        popup.progress_Green.Init(rock.Definition.ItemLevel, rock.StepsLeft, needFade: true);
    }

    /// <summary>The lesson's hand, and the view goes up a little to make room for it.</summary>
    public static void PointAt(ObstacleObject rock)
    {
        if (shown is not { IsDestroyed: false } || shown.BindObject != rock) return;

        rock.Deselect();
        shown.TryAddArrow();
        CameraManager.Instance.SwoopTo(Globals.Vec2(CameraManager.Instance.Node.WorldPosition) + Vector2.UnitY, speed: 0.045f);
    }

    public void OnClickFree()
    {
        var rock = Rock;
        Leave();
        if (!rock) return;

        if (UI_TutorManager.Instance.IsTutoring(TutorStep.Tip_DemonIsland_Obstacle))
        {
            QmAnalyticsHelper.FirebaseTrackEvent("demonisland_step3_collect_obstacle");
            UI_TutorManager.Instance.GoNextTutor();
        }
        rock.ClickFreeToClear();
    }
}
