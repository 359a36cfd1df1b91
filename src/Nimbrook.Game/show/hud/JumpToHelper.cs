namespace Nimbrook;

/// <summary>Where a task can be done. Stored by number in the lists of tasks.</summary>
public enum JumpPosType { None, ChestRoom, EventEntrance, Level, Friend, MergeChallenge, Home, HomeGoalPanel, HomeItem, ElvesBook, Airship, BattlePass, UberShop }

/// <summary>The way to a feature. For things in the camp it is told their template or, if that is empty, their category.</summary>
public sealed record Jump(JumpPosType To, Action<string, CategoryID> Go)
{
    public Func<bool> IsOpen { get; init; } = static () => true;
    public string Name { get; init; } = "";                     // the key of what may be closed
}

/// <summary>Takes the player from a task to the place where it is done. Elsewhere it says that this is at home, unless the thing lies here, too.</summary>
public static class JumpToHelper
{
    /// <summary>What is not open yet is named, and everything stays as it is.</summary>
    public static void JumpTo(JumpPosType to, CategoryID category = CategoryID.ANY, string template = "")
    {
        if (to == JumpPosType.None) return;
        if (!Game.InAHomeArea && (to != JumpPosType.HomeItem || !Ways.Find(template, category)))
        {
            UIManager.ShowUIFloatingText(LanguageManager.GetText("Hud/AtHome"), UILayer.PopupFront);
            return;
        }

        var way = Features.All.SelectMany(static feature => feature.Jumps).FirstOrDefault(jump => jump.To == to);
        if (way?.IsOpen() == true)
        {
            UIManager.Instance.CloseAllUI();
            way.Go(template, category);
        }
        else UIManager.ShowUIFloatingText(way == null ? LanguageManager.GetText("UI/NotOpenTips") : LanguageManager.GetText("Hud/NotYet").With(LanguageManager.GetText(way.Name)), UILayer.PopupFront);
    }
}
