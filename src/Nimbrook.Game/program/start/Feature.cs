using System.Text.Json.Serialization;

namespace Nimbrook;

/// <summary>What a part of the game adds to what all parts share. It says so in a method of <see cref="Features"/>, in its own folder.</summary>
public sealed partial class Feature
{
    /// <summary>Read once, before anybody has logged in.</summary>
    public LoadStep[] Tables = [];

    /// <summary>The player's. Read before the game begins, and again when a cloud copy has replaced them.</summary>
    public LoadStep[] Records = [];

    /// <summary>What it keeps in the player's own record. When one fails, nothing is saved or read.</summary>
    public Action<SaveData_PlayerData>? WritePlayer, ReadPlayer;

    /// <summary>Knows the kinds of objects that it reads from JSON on the way into the camp.</summary>
    public JsonSerializerContext? Json;

    /// <summary>Made once, at the start.</summary>
    public StandingPanel[] Panels = [];

    /// <summary>Around the board.</summary>
    public HudButton[] Buttons = [];

    /// <summary>Where tasks lead.</summary>
    public Jump[] Jumps = [];

    /// <summary>Gives goods that nobody else knows, by the name of their kind or, where they are a currency of its own, by theirs.</summary>
    public Dictionary<string, Action<GoodsData, RewardFromType>> Goods = [];

    /// <summary>Whether a reward from there was paid for, and lies in a golden ball.</summary>
    public Dictionary<RewardFromType, Func<bool>> PaidRewards = [];

    /// <summary>Brings letters to the player.</summary>
    public Action<Letter, IReadOnlyList<GoodsData>>? Post;

    /// <summary>The player has cheated: his points count nowhere.</summary>
    public Func<bool>? PointsAreVoid;

    /// <summary>Opens the shop where such things are sold.</summary>
    public Action<ShopTab>? OpenShop;

    /// <summary>Where the player can buy such a thing whenever he likes, and for how many gems: 0 for what costs coins.</summary>
    public Func<MatchObjectDefinition, (ShopTab Tab, int Gems)?>? SoldAt;

    /// <summary>The name of the place or the feast that has such things, which may come only once in a while. Null when it has none.</summary>
    public Func<MatchObjectDefinition, string?>? HasSome;

    /// <summary>Shows a wonder or a castle, with all that it gives.</summary>
    public Action<MatchObjectDefinition>? ShowWonder;

    /// <summary>The player wants to end the game. True: he is shown something first, and stays.</summary>
    public Func<bool>? Leaving;

    /// <summary>What others see of the player has changed: his camp's name, his face or how he is called.</summary>
    public Action? CardChanged;

    /// <summary>Takes the player next door, to whoever has this id.</summary>
    public Action<string>? Visit;

    /// <summary>Notes what others may ask about the camp while the player is away from it.</summary>
    public Action? NoteFigures;

    /// <summary>Goals that do not stand in their sheet, each time that is read.</summary>
    public Func<IEnumerable<Goal>>? Goals;

    /// <summary>What may lie in a chest, a rock or a mine of this kind.</summary>
    public Func<MatchObjectDefinition, string[]>? ChestHolds;

    /// <summary>What lay under mist is the player's now.</summary>
    public Action<(DrawnObject Thing, FogGroupID Land)>? FoundUnderMist;

    /// <summary>How an area of mist opens whose land belongs to it. Null for all others.</summary>
    public Func<Component_FogArea, MistKey?>? MistKey;

    /// <summary>Land under mist has become the player's, and comes to light now.</summary>
    public Action<FogGroupID>? LandFreed;

    /// <summary>Lessons about what it adds. Their order stands in Lessons.Ladder.</summary>
    public Dictionary<TutorStep, Lesson> Lessons = [];

    /// <summary>What lessons do with it, beside pointing and speaking.</summary>
    public Dictionary<Brevin.ActionName, Action> LessonActions = [];

    /// <summary>That may open by themselves, when the player arrives.</summary>
    public AutoPanel[] AutoPanels = [];

    /// <summary>What else of a neighbour's records is shown during a visit, by their keys. Null when he has none.</summary>
    public Dictionary<string, Action<QmSyncObject?>> Visited = [];

    /// <summary>Forgets what belongs to the place that the player leaves.</summary>
    public Action? LeavePlace;

    /// <summary>What everybody wears today, while its feast lasts.</summary>
    public Func<FestiveDress?>? Dress;

    /// <summary>Begin anew with each day.</summary>
    public DailyValue[] Daily = [];

    /// <summary>What else begins anew on each day on which the player comes. His records were read before.</summary>
    public Action? BeginDay;

    /// <summary>By the function that was asked, or by the beginning of its name up to a "_".</summary>
    public Dictionary<string, CloudAnswer> Answers = [];

    /// <summary>Reads its own columns of a kind of thing.</summary>
    public Action<MatchObjectDefinition, ExcelRow>? ReadKind;

    /// <summary>What a name means today that no kind has.</summary>
    public Func<string, MatchObjectDefinition?>? MeantBy;

    /// <summary>A thing stands awake in the player's world, perhaps the first of its kind.</summary>
    public Action<DrawnObject>? Awake;

    /// <summary>Somebody wants things of just this kind from the player.</summary>
    public Func<MatchObjectDefinition, bool>? AsksFor;

    /// <summary>Opens the page about a kind in one of its books. Null when it has none.</summary>
    public Func<MatchObjectDefinition, Action?>? PageOf;

    /// <summary>Leads to brooklings that can merge: towards one of this kind, or, for null, to what glows brightest. Null while none can.</summary>
    public Func<MatchObjectDefinition?, Action?>? WayToBrighter;

    /// <summary>The next thing that more Glow brings. Null when there is none.</summary>
    public Func<GlowAim?>? GlowAim;

    /// <summary>Leads to eggs that the player can have now, for nothing or for coins that he has. Null when there are none.</summary>
    public Func<Action?>? WayToEggs;

    /// <summary>What a tap on a thing does before anything else. True when that was all.</summary>
    public Func<DrawnObject, bool>? Tapped;

    /// <summary>A chest has been paid for. In the same step: it changes and marks.</summary>
    public Action<DrawnObject>? ChestPaid;

    /// <summary>The day's chest lies in the camp, and is saved next.</summary>
    public Action<DrawnObject>? DailyChestTaken;

    /// <summary>The name of what a merge gives besides, or null. Asked once for each merge.</summary>
    public Func<string?>? MergeGift;

    /// <summary>A merge has made it, and it has its place.</summary>
    public Action<DrawnObject>? MadeByMerge;

    /// <summary>The second of two that five became, when it has its place.</summary>
    public Action<DrawnObject>? BonusMade;

    /// <summary>After each merge, before the place is saved.</summary>
    public Action<Merge>? Merged;

    /// <summary>Points of the place that the player has won or lost.</summary>
    public Action<int>? Scored;

    /// <summary>More of it was tapped than the player has room for. True: the player was told.</summary>
    public Func<CurrencyID, bool>? StoreFull;

    /// <summary>A thing has come out of the ball in which it waited, with what was kept of it.</summary>
    public Action<DrawnObject, ShipCollectData>? Unpacked;

    /// <summary>Somebody has touched land that no light heals.</summary>
    public Action<Cell>? SleepingLandTouched;

    /// <summary>In the player's own places: dead land lives again, new creatures make the camp glow brighter, the last one has gone to bed.</summary>
    public Action? LandHealed, GlowGrown, AllAsleep;

    /// <summary>What it sells for money, a pass by its number alone; for a driftland, asked again when another one runs.</summary>
    public Func<IEnumerable<BillingData>>? Packs, DriftlandPacks;

    /// <summary>Gives what was bought for a place of its own, wherever the player is; by billing id and the names of the things. Null for everything else.</summary>
    public Func<int, IEnumerable<string>, Action<int, List<GoodsData>>?>? GivesElsewhere;

    /// <summary>What it makes of a purchase, by its billing id, in the same step in which the goods are given: it changes and marks, and shows nothing. It needs neither its panel nor a level.</summary>
    public Dictionary<int, Action<int, List<GoodsData>>> Purchases = [];

    /// <summary>Those of them that last, the best first.</summary>
    public LastingPurchase[] Lasting = [];

    /// <summary>Panels that want an answer. While one of them is in front, Escape closes nothing.</summary>
    public string[] PanelsToAnswer = [];

    /// <summary>The main interface is ready for the first time: what needs the player's records and comes before the first save.</summary>
    public Action? GameReady;

    /// <summary>A place has been loaded, and the player has it from now on. Its goals do not count yet.</summary>
    public Action? PlaceBegun;

    /// <summary>The main interface is ready, each time for another place.</summary>
    public Action? PlaceReady;

    /// <summary>Once for each day on which the player is there: at a start, after a reload and at midnight, as soon as there is a place. Before <see cref="PlaceReady"/>.</summary>
    public Action? NewDay;

    /// <summary>The player comes back to the window, and the main interface is there.</summary>
    public Action? Resumed;

    /// <summary>The saves were replaced under the running game, and the records are read again.</summary>
    public Action? GameReloaded;

    /// <summary>Reads again what it counts in memory when something is taken or bought: that has failed, and the records are as before.</summary>
    public Action? ReadMarks;

    /// <summary>The records are on their way to the cloud.</summary>
    public Action? CloudSaved;

    /// <summary>While the game is played. The long ones run in its first second too, those of the clock do not.</summary>
    public Action? EveryFrame, EverySecond, Every3Seconds, EveryMinute, Every3Minutes;

    /// <summary>By the backend's clock, while the game is played; once, however many were missed.</summary>
    public Action? EveryNoonAndMidnight;

    /// <summary>For the developers' list of what is open today, and why the rest is not.</summary>
    public Offer[] Offers = [];

    /// <summary>On the developers' page.</summary>
    public DeveloperTool[] Tools = [];

    /// <summary>How its panels are opened in the gallery. Those that need nothing but their name have no line.</summary>
    public GalleryPanel[] Gallery = [];
}
