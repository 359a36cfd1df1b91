using System.Globalization;
using System.Numerics;
using Brevin;
using Nimbrook.Engine;

namespace Nimbrook.Tests;

/// <summary>Plays as somebody who does what he is told, with his finger on the screen.</summary>
sealed class Newcomer(GameHost game)
{
    static readonly string[] ways = ["btnConfirm", "btn_Confirm", "ConfirmBtn", "btnOk", "Close", "CloseBtn"];

    static UI_TutorManager Lessons => UI_TutorManager.Instance;
    static UI_TutorAtomBaseData? Step => Lessons.CurrentRunningTutorData_?.GetDataByIndex(Lessons.CurrentRunningDataIndex_);

    /// <summary>Where he is, for whoever wants to know why it does not go on.</summary>
    public static string Place => Lessons.IsTutoring() ? $"{Lessons.CurrentRunningTutorData_!.Name}, {Step?.GetType().Name}" : $"no lesson, {(UIManager.HasUI() ? "a panel" : TomeTip.IsShowing ? "a tip" : "free")}";

    /// <summary>One touch. False when nobody asks for any.</summary>
    public bool Follow()
    {
        if (Lessons.IsCurrentTutorShowingTip && Step is UI_TutorShowTips || !Lessons.IsTutoring() && TomeTip.IsShowing && !UIManager.HasUI()) return Tap("Bubble");
        switch (Step)
        {
            case UI_TutorShowWorldMask when Lessons._fingelGuide: return TouchLand();
            case UI_TutorTouchUIObjet control: return Tap(control.ControlName_);
        }
        return UIManager.HasUI() && Array.Exists(ways, Tap);
    }

    bool TouchLand()
    {
        var mask = (UI_TutorShowWorldMask)Step!;
        if (!mask.CheckTutorValid(out var things)) return false;
        if (TutorialTouch.Of(Lessons.currentTutorStep) is not { } touch)
        {
            for (int i = 0; i < (mask.drawnObjectNeedDoubleTap ? 2 : 1); i++) game.Tap(On(Globals.Vec2(things[0].DrawnCenter)));
            return true;
        }
        if (touch.MoveOf(things) is not (var thing, var to)) return false;

        game.Drag(On(thing.Position2D), On(to));
        return true;
    }

    bool Tap(string name)
    {
        if (!Places.TryFind(name, needsTouch: true, out _)) return false;

        game.Tap(name);
        return true;
    }

    static string On(Vector2 world)
    {
        var at = Camera.Main!.ToScreen(new(world, 0));
        return string.Create(CultureInfo.InvariantCulture, $"{at.X * UiRoot.DesignWidth / Screen.Width},{(Screen.Height - at.Y) * UiRoot.DesignHeight / Screen.Height}");
    }
}
