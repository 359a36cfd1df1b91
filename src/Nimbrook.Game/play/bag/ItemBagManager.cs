using System.Globalization;

namespace Nimbrook;

/// <summary>Keeps what lies in the balls for which the camp has no room. After two weeks it comes out by itself.</summary>
public sealed partial class ItemBagManager
{
    public const int LimitLootBallAmount = 20;              // that lie in the camp
    const int LimitEndDays = 14, SoonDays = 3;
    const int SecondsOfGreeting = 5;                        // first the camp says hello
    const int PartToPlay = 3;                               // one of so many cells stays free when things come out by themselves
    const string ItemBagDocKey = "ItemBagDocument", Damaged = "ItemBagDocument_Damaged";

    public static readonly ItemBagManager Instance = new();

    List<ItemBagData> cacheDataList = [];                   // the oldest first
    int secondsOfRest;                                      // since the camp can be seen, and nothing stands before it
    bool hasTold;                                           // what comes out, once in a run of the program

    public static bool IsOpenFunction => Game.InAHomeArea && LevelDataManager.Level1EverCompleted && GameUtil.CheckIfFogUnlock(FogGroupID.D);

    public IReadOnlyList<ItemBagData> Entries => cacheDataList;

    /// <summary>Until something comes out by itself, once that is near.</summary>
    public TimeSpan? SoonOut => cacheDataList.Find(static entry => entry.TimeLeft > TimeSpan.Zero) is { } next && next.TimeLeft <= TimeSpan.FromDays(SoonDays) ? next.TimeLeft : null;

    /// <summary>How many come out within three days, or only wait for room.</summary>
    public int GetBagAccountDaysLessThanThree() => cacheDataList.Count(static entry => entry.TimeLeft <= TimeSpan.FromDays(SoonDays));

    /// <summary>A text that cannot be read is set aside, and the bag begins empty.</summary>
    public void InitItemBagData()
    {
        cacheDataList = [];
        string text = LocalSaveManager.GetString(ItemBagDocKey, "");
        if (text is "" or "{}" or "[]") return;

        if (QmJson.Deserialize<List<ItemBagData?>>(text) is not { } saved)
        {
            LocalSaveManager.SetString(Damaged, text);
            Store();
            return;
        }
        foreach (var entry in saved)
        {
            if (entry is not { itemList: not null, guid.Length: > 0 }) continue;

            entry.CheckBag();
            if (entry.itemList.Count > 0) cacheDataList.Add(entry);
        }
    }

    void Store() => LocalSaveManager.SetString(ItemBagDocKey, QmJson.Serialize(cacheDataList));

    public void EverySecond()
    {
        secondsOfRest = Game.InHomeCampArea && !UIManager.HasUI() && !CommonUISystem.IsOpeningCloudShowing ? secondsOfRest + 1 : 0;
        if (secondsOfRest > SecondsOfGreeting) LetOut();
        if (!UIManager.HasUI()) TrySendLootBallIntoBag();
    }

    /// <summary>Nothing is ever lost: what has waited for its time hops onto the land, one ball after the other, once there is room to play around it.</summary>
    void LetOut()
    {
        if (cacheDataList.Find(static entry => entry.TimeLeft == TimeSpan.Zero && !entry.HasUnknown && IsRoomFor(entry)) is not { } ready) return;

        List<GoodsData> waiting = [.. ready.itemList];
        SendRewards([ready], Globals.Vec2(CameraManager.ScreenCenterWorldCoords));
        if (ready.GetAllItemCount() == waiting.Sum(static goods => goods.goodsCount)) return;       // the game may not save now

        if (!hasTold) Toast.ShowTip(LanguageManager.GetText("Bag/Kept").With(MatchObjectDefinition.Definitions[waiting[0].goodsName]!.NamePlural), InfoTextColorID.Yellow, Toast.TextTypeID.Text);
        hasTold = true;
        QmAnalyticsHelper.TrackItemBag(waiting, ready.endTime, ItemBagAnalyticsActionType.TimeEnd);
    }

    static bool IsRoomFor(ItemBagData entry) =>
        Board.Instance.EmptyLivingCells.Count - entry.GetAllItemCount() >= Board.Instance.LivingCells.Count / PartToPlay
            && entry.itemList.TrueForAll(static goods => !Board.Instance.BoardTooFullFor(goods.goodsName));

    /// <summary>What lies in the newest balls goes into the bag; then they only fly there.</summary>
    public void TrySendLootBallIntoBag()
    {
        if (!IsOpenFunction || DrawnObject.CategoryObjects.GetValueOrDefault(CategoryID.LootBallReward) is not { Count: > LimitLootBallAmount } balls) return;

        var surplus = balls.Skip(LimitLootBallAmount).Where(CanBePacked).ToList();
        var places = surplus.ConvertAll(static ball => ball.DrawnObjectPosition2D);
        if (surplus.Count == 0 || !OfferClaim.Run(() => surplus.ForEach(Pack))) return;

        Toast.ShowTip(LanguageManager.GetText("Fixed/ItemBag/SceneLootBallFull"), InfoTextColorID.Yellow, Toast.TextTypeID.Text);
        TomeTip.ShowGameTip("Tip_ItemBag");
        UIPanel_MainPanel.Current?.BringOut("itemBag").Alive()?.Get<Icon_ItemBag>().Alive()?.ShowArrivals(places);
    }

    /// <summary>What was bought in a shop has more to it than its name, and waits on the land.</summary>
    static bool CanBePacked(DrawnObject ball) =>
        !ball.IsDying && ball.ShipData?.GetOwnedLevel(Game.CurrentLevelID) is { HasData: true } waiting && waiting.dataDict.Keys.All(static thing => thing.shopBuildMenuItemDefSaveId == "");

    void Pack(DrawnObject ball)
    {
        var entry = new ItemBagData
        {
            itemList = [.. ball.ShipData!.GetOwnedLevel(Game.CurrentLevelID)!.dataDict.Select(static thing => new GoodsData(thing.Key.prefabName, thing.Value))],
            endTime = TimeC.Cn.Now.AddDays(LimitEndDays).ToString(Consts.TimeFormat_second, CultureInfo.InvariantCulture), guid = Guid.NewGuid().ToString(),
        };
        entry.CheckBag();
        GoodsShipManager.Instance.WorldShipClaimFinished(ball.ShipData);
        ball.DestroyDrawnObject_Immediate(DeathReasonID.ReachedTarget);
        cacheDataList.Add(entry);
        Store();
        QmAnalyticsHelper.TrackItemBag(entry.itemList, entry.endTime, ItemBagAnalyticsActionType.SendToBag);
    }

    /// <summary>Puts these on the land, as far as there is room. False when something has to stay in the bag.</summary>
    public bool SendRewards(IReadOnlyCollection<ItemBagData> chosen, Vector2 from)
    {
        OfferClaim.Run(() =>
        {
            foreach (var entry in chosen)
                foreach (var goods in entry.itemList.ToArray())
                    for (int left = goods.goodsCount; left > 0 && TryPutOnLand(goods.goodsName, from); left--) entry.Pop(goods.goodsName);
            cacheDataList.RemoveAll(static entry => entry.itemList.Count == 0);
            Store();
        });
        return chosen.All(static entry => entry.itemList.Count == 0);
    }

    /// <summary>A kind that this start does not know stays in the bag: the next may know it.</summary>
    static bool TryPutOnLand(string name, Vector2 from)
    {
        if (!MatchObjectDefinition.TryGetValue(name, out var kind)) return false;
        if (kind.RequiresCellPlacement && Board.Instance.BoardTooFullFor(kind) || DrawnObject.Make(name) is not { } made) return false;

        made.m_onTapCostPaid = true;
        made.SetRootPosition(from);
        if (!Globals.SwoopDropToFreeMetaCell(made))
        {
            made.DestroyDrawnObject_Immediate();
            return false;
        }
        made.Initialize();
        ObjectAnim.PlayNewObjectAppear(made);
        return true;
    }
}
