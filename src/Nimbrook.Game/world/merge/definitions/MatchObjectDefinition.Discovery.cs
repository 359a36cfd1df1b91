namespace Nimbrook;

public enum DiscoveryItemStateID { NONE, Undiscovered, JustDiscoveredAndUnlockable, Discovered }
public enum DiscoveryItemType { None, Elf, EventElf, DemonElf, Building, Resource, Else }
public enum DiscoveryChainType { None, Resource, Building, Wonder, Else, Elf, Event }

// Its place in a merge chain and in the book of discoveries.
public partial class MatchObjectDefinition
{
    public bool HasChain;
    public string EnglishChainName = "";                // the name of the chain for the program
    public int ChainPosition = -1;                      // from 1
    public DiscoveryChain? ChainObj;
    public DiscoveryChainType chainType;
    public DiscoveryItemType itemType;
    public string ChainTag = "";                        // the event that it belongs to

    public DiscoveryItemStateID m_discoveryState = DiscoveryItemStateID.Undiscovered;
    public bool Prediscovered;
    public int DiscoveryRewardLevel;
    public int CollectionBookSortOrder;
    public Rarity? Rarity;

    public int DragonPower, CreationScore;
    public bool TrackCreationInHomeLevels;

    public bool HasDragonPower => DragonPower > 0;
    public bool HasDiscoveryBonus => DiscoveryRewardLevel > 0;
    public bool HasEventChain => ChainTag != "";
    public bool IsWonder => VisibleLevel < 1 && ChainPosition > 4;
}
