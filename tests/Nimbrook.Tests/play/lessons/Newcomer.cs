using System.Globalization;
using System.Numerics;
using Brevin;
using Nimbrook.Engine;

namespace Nimbrook.Tests;

/// <summary>Plays as somebody who does what he is told, with his finger on the screen. Left to himself he merges, taps and goes where he can go.</summary>
sealed class Newcomer(GameHost game)
{
    static readonly string[] ways = ["Confirm", "btnPlay", "Take", "Close"];
    static readonly string[] signs = ["Clear", "Lift", "Send", "Free"];      // above things of the Far Shore

    static UI_TutorManager Lessons => UI_TutorManager.Instance;
    static UI_TutorAtomBaseData? Step => Lessons.CurrentRunningTutorData_?.GetDataByIndex(Lessons.CurrentRunningDataIndex_);

    /// <summary>Where he is, for whoever wants to know why it does not go on.</summary>
    public static string Place => $"{Game.CurrentLevelID}: " + (Lessons.IsTutoring() ? $"{Lessons.CurrentRunningTutorData_!.Name}, {Step?.GetType().Name}"
        : UIManager.HasUI() ? string.Join(' ', UIManager.Instance.GetAllShowingUI().Select(static panel => panel.Alive()?.Node.Name)) : TomeTip.IsShowing ? "a tip" : "free");

    /// <summary>Draws what else he does when no lesson holds him.</summary>
    public Random? Stubborn { get; init; }

    /// <summary>What he does in the camp when nobody asks for anything, in place of the little that he thinks of himself.</summary>
    public Func<bool>? Plan { get; init; }

    /// <summary>Patience is for moments in which nobody asks for anything and nothing can be done. The last places tell where it hangs.</summary>
    public void PlayUntil(Func<bool> isThere, float secondsOfPatience)
    {
        var seen = new List<string>();
        float waited = 0;
        for (int steps = 0; !isThere(); steps++)
        {
            if (seen.LastOrDefault() != Place) seen.Add(Place);
            if (Game.InALevelArea && Game.Instance.CurrentLevel is { m_state: LevelStateID.Playing } && !UIManager.HasUI()) new LevelPlayer(game).Play();
            waited = Play() ? 0 : waited + 0.5f;
            game.Seconds(0.5f);
            if (waited >= secondsOfPatience || steps >= 1500) throw new InvalidOperationException($"{waited} s, {steps} steps\n" + string.Join('\n', seen.TakeLast(60)));
        }
    }

    /// <summary>One touch. False when there is nothing to do.</summary>
    public bool Play() => Stubborn?.Next(4) == 0 && LookAtSettings() || Follow() || !Lessons.IsTutoring() && (Choose() || !UIManager.HasUI() && !Game.IsFlyDragonToUnFog && Game.InAHomeArea && (Plan ?? Roam)());

    /// <summary>In the middle of a lesson, which then goes on.</summary>
    public bool LookAtSettings()
    {
        if (!Tap("Settings/Button")) return false;

        game.Seconds(1);
        if (!Tap("UIPanel_Setting/Close") && !Tap("Close")) throw new InvalidOperationException("the settings did not open");
        game.Seconds(1);
        if (Places.TryFind("UIPanel_Setting", needsTouch: false, out _)) throw new InvalidOperationException("the settings did not close");
        if (!Lessons.lessonScreen.Node.IsOn && Lessons.IsTutoring()) throw new InvalidOperationException("the lesson did not come back");
        return true;
    }

    /// <summary>Escape, and he stays after all.</summary>
    public void NearlyLeave()
    {
        Game.Instance.Quit();
        game.Seconds(1);
        if (!Tap("UIPanel_Goodbye/Container/No")) throw new InvalidOperationException("nobody asked whether to leave");
        game.Seconds(1);
    }

    bool Follow()
    {
        if (Lessons.IsCurrentTutorShowingTip && Step is UI_TutorShowTips || !Lessons.IsTutoring() && TomeTip.IsShowing && !UIManager.HasUI()) return Tap("Bubble");
        return Step switch
        {
            UI_TutorShowWorldMask mask when Lessons._fingelGuide => TouchLand(mask),
            UI_TutorTouchUIObjet asked => InterfaceControls.Find(asked.controlParentName, asked.ControlName_, asked.controlIdx) is { IsShown: true } control
                && Tap(On(GuiManager.UICamera!, Globals.GetTotalBounds(control).Center)),
            UI_TutorShowPanel => Tap("960,540"),
            UI_TutorHideWorldMask { codeToNextTutor: true } => Array.Exists(signs, Tap),
            _ => UIManager.HasUI() && Lessons.IsTutoring() && Array.Exists(ways, Tap),
        };
    }

    bool TouchLand(UI_TutorShowWorldMask mask)
    {
        if (!mask.CheckTutorValid(out var things)) return false;
        if (things.Count == 0)                          // mist, wherever it is touched
        {
            game.Tap(On(Board.MapGridToWorld((int)mask.leftTopCellIdx.X + mask.rightCount / 2 + 0.5f, (int)mask.leftTopCellIdx.Y - mask.downCount / 2 + 0.5f)));
            return true;
        }
        if (mask.notToNextTutor && TutorialTouch.Of(Lessons.currentTutorStep) is { } touch) return touch.MoveOf(things) is (var thing, var to) && Drag(thing, to);

        for (int i = 0; i < (mask.drawnObjectNeedDoubleTap ? 2 : 1); i++) game.Tap(On(Globals.Vec2(things[0].DrawnCenter)));
        return true;
    }

    /// <summary>What a panel asks for.</summary>
    bool Choose()
    {
        if (CommonUISystem.Instance.uiPanel_LevelComplete is { IsAsking: true } victory) victory.ContinueTapped();
        else if (CommonUISystem.Instance.bringHomeMenu is { isShowUI: true } menu)
        {
            Game.Instance.CurrentLevel!.Win!.TakeAllFree();
            menu.Event_CloseBtnClick();
        }
        else return UIManager.HasUI() && Array.Exists(ways, Tap);
        return true;
    }

    bool Roam()
    {
        if (Stubborn?.Next(3) > 0 && Mess(Stubborn)) return true;
        if (LevelDataManager.GetLevel1Data() is { EverCompleted: false } && Tap("btn_Home_ChooseLevel")) return true;

        if (Merge()) return true;
        foreach (var (kind, all) in DrawnObject.DrawnObjectLists.ToArray())
            if (kind is { MatchRecipe: not null, RequiresCellPlacement: false } && kind.HasCategory(CategoryID.Dragons) && all.Count > 2)
            {
                foreach (var one in all.Skip(1).ToArray())
                    if (all.Contains(one)) Drag(one, all[0].Position2D);        // the others have merged as soon as they touch
                return true;
            }
        if (DrawnObject.GetAllDrawnObjects()
            .Find(static thing => thing is { AvailableForGeneralUse: true, Definition.TapBehavior: not null }
                && thing.HasTapsAvailable()
                && !thing.HasCategory(CategoryID.MonsterHouse)) is not { } tappable)
            return false;

        tappable.Tapped();
        return true;
    }

    /// <summary>One move towards a merge, of eggs first. False when there is none.</summary>
    public bool Merge()
    {
        foreach (var (kind, all) in DrawnObject.DrawnObjectLists.OrderByDescending(static kind => kind.Key.IsEgg).ToArray())
            if (kind is { MatchRecipe: not null, RequiresCellPlacement: true } && all.Count > 2 && MergeMove.ToMerge(kind.PrefabName) is { } move)
            {
                CameraManager.Instance.CenterAt((move.Thing.Position2D + move.Target.Center) / 2);       // neither lies below the tasks
                game.Seconds(0.1f);
                new LevelPlayer(game).Drag(move.Thing, move.Target);
                return true;
            }
        return false;
    }

    /// <summary>Something is thrown away, or dropped anywhere.</summary>
    bool Mess(Random random)
    {
        var things = XUtils.Tools.GetAllDrawnObjects(removeDead: true, removeInFog: true).FindAll(static thing => thing.m_metaCell != null && thing.IsInADraggableState());
        if (things.Count == 0) return false;

        var thing = things[random.Next(things.Count)];
        if (random.Next(4) == 0) thing.DestroyDrawnObject_Immediate();
        else Drag(thing, Board.Instance.LivingCells[random.Next(Board.Instance.LivingCells.Count)].Center);
        return true;
    }

    bool Drag(DrawnObject thing, Vector2 to)
    {
        game.Drag(On(thing.Position2D), On(to));
        return true;
    }

    bool Tap(string name)
    {
        if (!Places.TryFind(name, needsTouch: true, out _)) return false;

        game.Tap(name);
        return true;
    }

    public static string On(Vector2 world) => On(Camera.Main!, new(world, 0));

    static string On(Camera seenBy, Vector3 world)
    {
        var at = seenBy.ToScreen(world);
        return string.Create(CultureInfo.InvariantCulture, $"{at.X * UiRoot.DesignWidth / Screen.Width},{(Screen.Height - at.Y) * UiRoot.DesignHeight / Screen.Height}");
    }
}
