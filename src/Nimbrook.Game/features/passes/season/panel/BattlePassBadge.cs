using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>The badge of whoever buys the VIP pass, one level more each time. Every four levels it becomes another one.</summary>
static class BattlePassBadge
{
    const int LevelsOfOne = 4;

    /// <param name="badge">Its children are the badges, from the first on.</param>
    public static void Show(Node badge, Label number, int level)
    {
        for (int i = 0; i < badge.Children.Count; i++) badge.Children[i].IsOn = i == (level - 1) / LevelsOfOne;
        number.Text = $"{level}";
    }
}
