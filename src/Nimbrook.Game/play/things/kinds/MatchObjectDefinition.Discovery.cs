/*
 * Holds what a kind of object has to do with merge chains and the book of discoveries.
 * ReadDiscovery fills it from one sheet row and relies on ReadTexts having set m_locKey_Chain
 * before. The loader then enters the kind into its DiscoveryChain, which sets ChainObj. The
 * properties derive their answers from these fields on each read, and those about events also
 * compare the tag with the current level ids in LocalDB.
 */
namespace Nimbrook;

/// <summary>
/// The order matters: IsKnown and IsKnownOnIsland compare with &gt;=, so a state placed after
/// JustDiscoveredAndUnlockable counts as known.
/// </summary>
public enum DiscoveryItemStateID { NONE, Undiscovered, JustDiscoveredAndUnlockable, Discovered }
public enum DiscoveryItemType { None, Elf, EventElf, DemonElf, Building, Resource, Else }
public enum DiscoveryChainType { None, Resource, Building, Wonder, Else, Elf, Event }

// Its place in a merge chain and in the book of discoveries.
public partial class MatchObjectDefinition
{
    public bool HasChain;
    public string EnglishChainName = "";                // the name of the chain for the program
    /// <summary>
    /// AddToChain subtracts 1 to get the slot: position 1 goes to slot 0. The default of -1 stays
    /// on a kind without a chain.
    /// </summary>
    public int ChainPosition = -1;                      // from 1
    /// <summary>
    /// Can be null even when HasChain is true, since AddToChain returns null for a kind it refuses.
    /// </summary>
    public DiscoveryChain? ChainObj;

    /// <summary>It has grown out of others, and nothing grows out of it.</summary>
    public bool IsLastOfChain => MatchRecipe == null && ChainObj is { ChainSize: > 1 } chain && chain.GetNextAfter(this) == null;
    public DiscoveryChainType chainType;
    public DiscoveryItemType itemType;
    public string ChainTag = "";                        // the event that it belongs to

    public DiscoveryItemStateID m_discoveryState = DiscoveryItemStateID.Undiscovered, m_islandDiscoveryState = DiscoveryItemStateID.Undiscovered;
    public bool Prediscovered;
    public int DiscoveryRewardLevel;
    public int CollectionBookSortOrder;
    public Rarity? Rarity;

    public int DragonPower, CreationScore;
    public bool TrackCreationInHomeLevels;

    public bool IsKnown => m_discoveryState >= DiscoveryItemStateID.JustDiscoveredAndUnlockable;
    public bool IsKnownOnIsland => m_islandDiscoveryState >= DiscoveryItemStateID.JustDiscoveredAndUnlockable;
    public bool HasDragonPower => DragonPower > 0;
    public bool HasDiscoveryBonus => DiscoveryRewardLevel > 0;
    public bool HasEventChain => ChainTag != "";
    /// <summary>
    /// &amp;&amp; binds before ||, so this is one of the two fixed tags, or a tag equal to the
    /// current event's id: "12" fits while curEventLevelId is 12.
    /// </summary>
    public bool IsEventChain => ChainTag is "Event" or "OnlyEvent" || HasEventChain && ChainTag == LocalDB.curEventLevelId.ToString();
    /// <summary>
    /// Any tag with "Event" in it fits, "OnlyEvent" included, so a kind can be of an event and of a
    /// festival at once.
    /// </summary>
    public bool IsFestivalChain => ChainTag.Contains("Event") || HasEventChain && ChainTag == LocalDB.curFestivalLevelId.ToString();
    /// <summary>
    /// Looks only at the tag and not at the current level: "OnlyEvent" and "12" both fit.
    /// </summary>
    public bool IsFestivalEventChainTag => ChainTag is not ("" or "Event");

    void ReadDiscovery(ExcelRow row)
    {
        HasChain = m_locKey_Chain != "";
        if (HasChain)
        {
            EnglishChainName = LanguageManager.GetEnglish(m_locKey_Chain);
            ChainPosition = row.Cell("Chain Order").Int32;
            Prediscovered = row.Cell("Prediscovered?").Bool;
            // Both states are set, so the kind is known at home and on the island from the start.
            if (Prediscovered) m_discoveryState = m_islandDiscoveryState = DiscoveryItemStateID.Discovered;
            itemType = row.Cell("Discover Tag").String switch
            {
                "elf" => DiscoveryItemType.Elf, "eventElf" => DiscoveryItemType.EventElf, "demonElf" => DiscoveryItemType.DemonElf,
                "build" => DiscoveryItemType.Building, "res" => DiscoveryItemType.Resource, "else" => DiscoveryItemType.Else,
                _ => DiscoveryItemType.None,
            };
        }
        // A matchable kind gets a class even without a chain, whereas itemType above is read only
        // with one. A text that fits no case gives None.
        if (HasChain || Matchable)
            chainType = row.Cell("Key - Class").String switch
            {
                "res" => DiscoveryChainType.Resource, "build" => DiscoveryChainType.Building, "wonder" => DiscoveryChainType.Wonder,
                "else" => DiscoveryChainType.Else, "elf" => DiscoveryChainType.Elf, "event" => DiscoveryChainType.Event,
                _ => DiscoveryChainType.None,
            };
        ChainTag = row.Cell("Chain Tag").String;
        DiscoveryRewardLevel = row.Cell("Disc Reward Level").Int32;
        CollectionBookSortOrder = row.Cell("Sort Order").Int32;
        // An empty cell leaves the rarity null.
        Rarity = row.Cell("Rarity") is { HasValue: true } rarity ? Rarity.Rarities[rarity.Enum<RarityID>()] : null;
        DragonPower = row.Cell("Dragon Power").Int32;
        CreationScore = row.Cell("Creation Score").Int32;
        TrackCreationInHomeLevels = row.Cell("Track Creation in Home Levels").Bool;
    }
}
