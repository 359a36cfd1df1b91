namespace Nimbrook;

/// <summary>When the player rests and three chests of a kind lie in his camp, they hop one after the other: they want to be opened, or merged.</summary>
static class HoppingChests
{
    const int SecondsOfRest = 8, Enough = 3;
    const float SecondsBetweenHops = 0.12f;

    static int seconds;

    /// <summary>Asked once a second.</summary>
    public static void Look()
    {
        if (!Game.InHomeCampArea || UIManager.HasUI() || InputManager.MainActionDown || UI_TutorManager.Instance.IsTutoring()) seconds = 0;
        if (++seconds <= SecondsOfRest) return;

        seconds = 0;
        float delay = 0;
        foreach (var alike in DrawnObject.CategoryObjects.GetValueOrDefault(CategoryID.TreasureChests)?
            .Where(static chest => chest is { AvailableForGeneralUse: true, InFog: false, OnTapRequiresPayment: false })
            .GroupBy(static chest => chest.Definition)
            ?? [])
            if (alike.Skip(Enough - 1).Any())
                foreach (var chest in alike.OrderBy(static chest => chest.X)) ObjectAnim.PlayHop(chest, delay += SecondsBetweenHops);
    }
}
