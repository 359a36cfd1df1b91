namespace Nimbrook;

/// <summary>One brookling more would lift the next mist, and nobody at home can merge into one: Odda has the eggs that are missing.</summary>
static class MissingEggs
{
    const int GlowOfKnowing = 45;                       // by then everybody has bought some

    internal static LessonState State() =>
        DrawnObject.TotalDragonPower >= GlowOfKnowing ? LessonState.Over
        : Game.InHomeCampArea
            && !UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_ItemStore)
            && Board.Instance.FindMinFirstFogAreaInAHomeArea() is { HasEnough: false } next
            && Lessons.WhatGlows().Count == 0
            && UberShopSystem.WaresOf(ShopTab.Egg).OfType<ShopMenu_ItemDefinition>().Any(egg => Helps(egg, next.Missing)) ? LessonState.Ready
        : LessonState.Coming;

    internal static bool CanHaveOne => !UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_ItemStore)
        && UberShopSystem.WaresOf(ShopTab.Egg).Any(static egg => egg is { Unlocked: true, IsSoldOut: false, ObjectDef.IsEgg: true }
            && (egg.IsFree || egg.CurrencyType == CurrencyID.Emblems && Currencies.CanAfford(CurrencyID.Emblems, egg.GetCurrentCost())));

    /// <summary>With those that lie there already, and with the coins that are in the purse.</summary>
    static bool Helps(ShopMenu_ItemDefinition egg, int missing)
    {
        if (egg is not { Unlocked: true, IsSoldOut: false, CurrencyType: CurrencyID.Emblems, ObjectDef: { IsEgg: true, MatchRecipe: { } recipe } kind }
            || MatchObjectDefinition.GetDefinition(recipe.m_defaultOutput.m_outputPrefabName) is not { } hatchling || hatchling.DragonPower < missing)
            return false;

        int toBuy = DrawnObject.EnoughPartners + 1 - (DrawnObject.GetDefObject(kind.PrefabName)?.Count(static one => one.AvailableForGeneralUse) ?? 0);
        return Currencies.CanAfford(CurrencyID.Emblems, Enumerable.Range(0, Math.Max(0, toBuy)).Sum(egg.CostAfter));
    }
}
