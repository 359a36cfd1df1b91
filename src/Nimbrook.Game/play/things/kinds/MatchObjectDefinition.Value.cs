namespace Nimbrook;

// Selling it, doubling it and taking it home from a level.
public partial class MatchObjectDefinition
{
    const float firstTimeDupeChanceBonus = 0.1f;

    public int m_baseSellValue = -1;                    // below 0: cannot be sold
    public bool ConfirmSell;
    public CategoryID PreventSellIfLastInThisCategory;

    public float m_dupeChance, m_eventDupeChance;       // that a merge offers a second one
    public int m_dupeCostGems, m_eventDupeCostGems;
    public int m_dupeVideoTime, m_eventDupeVideoTime;   // videos in place of the gems

    public int AWeek;                                   // brings so many to a camp that wants them; said of the first of a chain

    public bool CanTakeHome, ForceIntoTakeHomeList;
    public int TakeHomeCost;                            // gems
    public int Score;                                   // what it is worth beside others; of horns, how many it counts
    public string LEVEL_EGG_HomeProxy = "", LEVEL_EGG_HomeProxy_Tier2 = "";   // what a level's egg is at home; the second for strong camps
    public int LEVEL_EGG_Proxy_MinDragonPower => (int)MathF.Round(proxyMinDragonPower * NimbrookAppConfig.LOCKED_CHEST_APPEARANCE_MULTIPLIER);
    public string WinProxyPrefabName = "";
    public bool DisallowAsPrefabLoot;

    float proxyMinDragonPower;

    /// <summary>Never in an event. Dead things only at home.</summary>
    public bool GetIsSellable(bool isEvent) => !isEvent && m_baseSellValue >= 0 && (!IsDeadThing || Game.InAHomeArea);
    public int GetSellValue(bool isEvent) => GetIsSellable(isEvent) ? m_baseSellValue : 0;

    public bool HasDupeChance(bool isEvent) => (isEvent ? m_eventDupeChance : m_dupeChance) > 0;
    public int GetDupeCostGems(bool inEvent) => inEvent ? m_eventDupeCostGems : m_dupeCostGems;
    public int GetDupeVideoTimes(bool inEvent) => inEvent ? m_eventDupeVideoTime : m_dupeVideoTime;
    public bool IsVideoDupe(bool inEvent) => HasDupeChance(inEvent) && GetDupeVideoTimes(inEvent) > 0;

    /// <summary>Greater for what the player has not found yet.</summary>
    public float GetDupeChance(bool isEvent)
    {
        float chance = isEvent ? m_eventDupeChance : m_dupeChance;
        if (chance <= 0) return 0;

        return m_discoveryState == DiscoveryItemStateID.Undiscovered ? Math.Min(1, chance + firstTimeDupeChanceBonus) : chance;
    }

    void ReadValue(ExcelRow row)
    {
        if (row.Cell("Sell Value") is { HasValue: true } value)
        {
            m_baseSellValue = value.Int32;
            ConfirmSell = row.Cell("Confirm Sell?").Bool;
            PreventSellIfLastInThisCategory = row.Category("Stop Sell if Last of Category");
        }

        AWeek = row.Cell("A Week").Int32;
        m_dupeChance = row.Cell("Dupe Chance").Float;
        m_dupeCostGems = row.Int("Dupe Cost", -1);
        m_dupeVideoTime = row.Int("Dupe VideoTime", -1);
        m_eventDupeChance = row.Cell("Event Dupe Chance").Float;
        m_eventDupeCostGems = row.Int("Event Dupe Cost", -1);
        m_eventDupeVideoTime = row.Int("Event Dupe VideoTime", -1);

        TakeHomeCost = row.Int("Bring Home Cost", -1);
        CanTakeHome = TakeHomeCost >= 0;
        ForceIntoTakeHomeList = CanTakeHome && row.Cell("Force Home?").Bool;
        Score = row.Cell("Score").Int32;
        LEVEL_EGG_HomeProxy = row.Cell("Level Egg Home Proxy").String;
        LEVEL_EGG_HomeProxy_Tier2 = row.Cell("LEHP_T2").String;
        proxyMinDragonPower = row.Cell("Egg Proxy - Min DP").Float;
        WinProxyPrefabName = row.Cell("Win Proxy").String;
        DisallowAsPrefabLoot = row.Cell("DAPL").Bool;
    }
}
