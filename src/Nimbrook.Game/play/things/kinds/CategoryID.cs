/*
 * Lists the categories that the definition sheets give to objects. Loading parses the members by
 * name and uses the same names as keys of CategoryObjects, so renaming one cuts it off from its
 * sheet entries.
 */
namespace Nimbrook;

/// <summary>What an object counts as. Sheets use the names. Numbers from 200 on are new, 129 to 140 are the areas of the island.</summary>
public enum CategoryID
{
    NONE = 0, ANY = 1, Coins = 5, CoinStorage = 6, Dragons = 18, Eggs = 22, EggChests = 25, Fruit = 26, FruitTrees = 27, LifeFlowers = 32, LifeParticles = 34,
    LifeTrees = 35, LifeOrbs = 37, LootOrbs = 49, MonsterHouse = 50, Nests = 56, NestVaults = 57, NormalFallenStars = 58, NotInEvents = 59,
    StarterBundle_1 = 64, StoneBricks = 65, StoneStorage = 66, TreasureChests = 70, Wonders = 76, SkorvinSpawner = 80,
    DropTest = 84, Dupe = 101, IntegralCategories = 104, NormalEventEggs = 106, FestivalEventEggs = 107, BattlepassEggs = 108,
    Honeydew = 110, PharaohTree = 113, DisableDelete = 114, booster = 115, mana = 119, infiniteenergy = 120, chest = 121,
    /// <summary>
    /// Members without a number count on from the one before: StormPort is 129, AlchemyGuild 130,
    /// and so on to HellAbyss at 140. Inserting one among them would shift the rest.
    /// </summary>
    obstacle = 125, holder = 126, mine = 127, building = 128, StormPort = 129, AlchemyGuild, TwilightCamp, PeacefulForest, MistySwamp, Valhalla,
    HolyTemple, IcecrowCitadel, WebLair, DragonSoulVault, WailingGraveyard, HellAbyss, DIEgg1 = 142, DIEgg2 = 143, castle = 144, allcastle = 203, ShipCoins = 146,
    DemonIsland = 148, LootBallReward = 173, EventItemWithIcon = 174, LootBallReward_Pay = 175, EventWonderBuild = 181,
    EventWonder = 182,
    /// <summary>
    /// These run from 200 to 202. Another unnumbered member at the end would get 203, which
    /// allcastle already has.
    /// </summary>
    TimedChests = 200, MapleChest, LimitMergeEgg,
}
