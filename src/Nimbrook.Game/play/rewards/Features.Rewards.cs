/*
 * Ties loot to the course of the game: loot tables are loaded, and on arrival at a place its wind
 * loot is set up and the rewards waiting at home are counted for a button. After that the wind
 * loot runs by the frame, only while the level is being played, and goods ships come forward by
 * the second.
 */
namespace Nimbrook;

public static partial class Features
{
    /// <summary>
    /// Amounts added up, not kinds: 3 of one and 4 of another show 7. The button stays hidden at 0.
    /// </summary>
    static int waitingAtHome;                                   // when the player came to this place

    static Feature Rewarding() => new()
    {
        Tables =
        [
            new("loot tables", LootTable.LoadLootTables, Reports: LoadScriptID.LootTables),
            new("loot lists", LootListDefinition.LoadPredefinedBundles),
        ],
        Buttons =
        [
            new("LevelLootBtn", HudRow.Right)
            {
                Icon = "icon_gift",
                Tapped = static () => UIManager.Instance.OpenUIPanel("Prefabs/Vexa/GameUI/UIPanel_LevelLootInfo", UILayer.Popup),
                Note = static () => $"{waitingAtHome}",
                Shows = static place => place.IsOnlyLevel && waitingAtHome > 0 && LevelDataManager.KnowsIslets,
            },
        ],
        PlaceReady = static () =>
        {
            // A place without a level or wind loot skips this, and the count below still runs.
            Game.Instance.CurrentLevel?.Data?.WindLootData?.InitForNewLevel();
            waitingAtHome = GoodsShipManager.Instance.WaitingAt(Consts.LEVEL_HOME).Sum(static thing => thing.Value);
        },
        EveryFrame = static () => { if (Game.Instance.CurrentLevel is { m_state: LevelStateID.Playing, Data.WindLootData: { } wind }) wind.Update(); },
        EverySecond = GoodsShipManager.ComeForward,
        Gallery =
        [
            new("UIPanel_LootBall_Reward_Claim", static () => Rewards.Give(
                GoodsData.GetGoodsData("Dragon_Grass_0,1;Dreamflower_3,2;Magic_Coin_3_Root,4;Stone_2_Root,3;Mushroom_1,2;Water_2,1;Shell_1,3"),
                RewardFromType.Billing)),
        ],
    };
}
