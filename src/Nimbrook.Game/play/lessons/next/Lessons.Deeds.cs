using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

// What the player does on the land, as far as a lesson asks for it.
public static partial class Lessons
{
    static readonly TutorStep[] merges = [TutorStep.SD_DragonEggs, TutorStep.SD_MergeStep1, TutorStep.SD_MergeStep2, TutorStep.SD_MergeStep3, TutorStep.Tip_SoulEgg1, TutorStep.Tip_SoulEgg2,
        TutorStep.Tip_DemonIsland_StormPort, TutorStep.Tip_DemonIsland_CraftsmanGem1, TutorStep.Tip_DemonIsland_CraftsmanGem2];

    internal static void BeginWatching()
    {
        GameActionHandler.OnAction -= See;
        GameActionHandler.OnAction += See;
    }

    static void See(GameActionTypeID action, DrawnObject thing)
    {
        if (!Game.InAHomeArea && !Game.InDemonIsland) return;

        if (action == GameActionTypeID.Match) SeeMerge(thing);
        else if (Game.InAHomeArea && action == GameActionTypeID.Activate) SeeTap(thing);
    }

    /// <summary>Only while it is asked for: a merge that began before the lesson is not what it means.</summary>
    static void SeeMerge(DrawnObject thing)
    {
        if (UI_TutorManager.Instance.IsAt<UI_TutorShowWorldMask>(TutorStep.Tip_DemonIsland2)) UI_TutorManager.Instance.GoNextTutor();
        var step = Array.Find(merges, step => UI_TutorManager.Instance.IsAt<UI_TutorShowWorldMask>(step)
            || UI_TutorManager.Instance.IsAt<UI_TutorShowTips>(step) && TutorialTouch.Of(step)?.Kind == thing.GetPrefabName);
        if (step <= 0) return;

        Deed(step);
        if (step == TutorStep.SD_DragonEggs) UIManager.Instance.TryShowTipActionWithoutUI(false, TellOfMist);
    }

    static void TellOfMist()
    {
        if (IsPending(TutorStep.Tip_EvilFog) && TomeTip.ShowGameTip(nameof(TutorStep.Tip_EvilFog))) Deed(TutorStep.Tip_EvilFog);
    }

    /// <summary>What Wick was about to tell of: the player has found it himself.</summary>
    /// <param name="button">Its name.</param>
    internal static void SeeOpened(string button)
    {
        foreach (var (step, _) in ladder)
            if (IsPending(step) && LeadsTo(step) == button && State(step) == LessonState.Ready) Deed(step);
    }

    static string LeadsTo(TutorStep step) => UI_TutorManager.Instance.UI_TutorData_.GetTutorAtomData(step.ToString())?.GetDataByIndex(0) is UI_TutorNews { leadsTo: var button } ? button : "";

    static void SeeTap(DrawnObject thing)
    {
        if (thing.GetPrefabName == PrefabDB.kPrefabName_LifeEssence) Deed(TutorStep.SD_TapBall);
        else if (thing.GetPrefabName == Orb)
        {
            Deed(TutorStep.SD_TapBall);                 // whoever has tapped the larger one knows what dew does
            Deed(TutorStep.SD_TapBall_02);
        }
        else if (thing.HasCategory(CategoryID.Coins)) Deed(TutorStep.Tip_TapCoin);
        else if (thing.GetPrefabName == Nest && !thing.HasTapsAvailable()) Deed(TutorStep.Tome_TapEggNests);
        else if (thing.HasCategory(CategoryID.LootBallReward) || thing.Node.Get<LootOrb>().Alive() != null) Deed(TutorStep.Tip_TapBubble);
    }

    /// <summary>What was tapped had no room for what it gives.</summary>
    internal static void SeeFullLand(DrawnObject thing)
    {
        if (thing.GetPrefabName == Nest) Deed(TutorStep.Tome_TapEggNests);
    }

    /// <summary>The player has sent a brookling to work.</summary>
    internal static void SeeHarvest()
    {
        if (!Game.InAHomeArea) return;

        Deed(TutorStep.Tome_Essence_drag);
        Deed(TutorStep.Tome_Essence);
    }
}
