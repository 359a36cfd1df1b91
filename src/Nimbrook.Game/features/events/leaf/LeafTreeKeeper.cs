using System.Globalization;

namespace Nimbrook;

/// <summary>The great tree beside the leaf land. Four times a day it has a leaf ball to give.</summary>
public sealed class LeafTreeKeeper : Component, IGameObjectInputListener
{
    const string Ball = "Element_LootBall_MapleLeaf4", Never = "19700101000000";
    const int HoursOpen = 2, NextMorning = 32;

    internal const string TipWhenFull = "Tip_OldTreeFull";

    static readonly int[] opens = [8, 12, 17, 21];      // hours of the day; it gives after, not at the full hour

    // filled by the template
    public Node Crown = null!, RewardPanel = null!, RewardPanel_Claim = null!;
    public Label RewardPanel_Time = null!;

    int shown = -1;

    /// <summary>Whether it gives one, after the last one was taken at that time.</summary>
    public static bool CheckTimeTreeReward(DateTime last) => CheckTimeTreeReward(last, TimeC.Cn.Now);

    /// <summary>A time more than a day ahead was written by a clock that was wrong, and counts as never.</summary>
    internal static bool CheckTimeTreeReward(DateTime last, DateTime now) =>
        (last <= now || last > now.AddDays(1)) && Window(now) is { } hour && (last < now.Date.AddHours(hour) || last > now);

    static int? Window(DateTime now)
    {
        foreach (int hour in opens)
            if (now.TimeOfDay > TimeSpan.FromHours(hour) && now.TimeOfDay < TimeSpan.FromHours(hour + HoursOpen)) return hour;
        return null;
    }

    static DateTime Last => DateTime.TryParseExact(
        LocalSaveManager.GetString(Consts.MapleLeaf_RewardClaim, Never), Consts.TimeFormat_second, CultureInfo.InvariantCulture, DateTimeStyles.None, out var last)
        ? last
        : default;

    internal static bool IsRewardReady => Game.InHomeCampArea && Game.GameState == GameStateID.InLevel && LeafActivityManager.Instance.IsActivityNow && CheckTimeTreeReward(Last);

    static readonly Vector2 place = new(28.4f, 28.6f);  // on the map of the camp, beside the leaf land

    static LeafTreeKeeper? here;

    /// <summary>It is no part of the board and comes anew with each visit.</summary>
    public static void Plant()
    {
        if (!Game.InHomeCampArea || here || PrefabDB.Find("Leaf/GreatTree").Alive()?.Create(Board.Instance.Node) is not { } tree) return;

        var at = Board.MapGridToWorld(place.X, place.Y);
        tree.WorldPosition = new(at, at.Y);
    }

    /// <summary>Once all of its land is open, Wick says what becomes of the seasons' things. Whoever missed it then is told when he comes back.</summary>
    public static void TellWhenFull()
    {
        if (Game.InHomeCampArea && !Game.Visiting && LeafActivityManager.Instance.IsFinishAllFogMap) TomeTip.ShowGameTip(TipWhenFull);
    }

    /// <summary>The view glides there.</summary>
    public static void LookAt()
    {
        if (here) CameraManager.Instance.SwoopTo(Globals.Vec2(here!.RewardPanel.WorldPosition));
    }

    protected override void OnCreated() => here = this;
    protected override void OnStarted() => UIHintManager.BindObject(GiftHintType.eLeaf, RewardPanel, static () => IsRewardReady);

    protected override void OnFrame()
    {
        int second = (int)Time.RealNow;
        if (shown == second) return;

        shown = second;
        RewardPanel.IsOn = Game.InHomeCampArea && Game.GameState == GameStateID.InLevel && LeafActivityManager.Instance.IsActivityNow;
        if (!RewardPanel.IsOn) return;

        bool isReady = CheckTimeTreeReward(Last);
        RewardPanel_Claim.IsOn = isReady;
        var now = TimeC.Cn.Now;
        RewardPanel_Time.Text = UIGlobal.GetFormatTime(isReady && Window(now) is { } hour ? TimeSpan.FromHours(hour + HoursOpen) - now.TimeOfDay : UntilNext(now));
    }

    static TimeSpan UntilNext(DateTime now) => TimeSpan.FromHours(Array.Find(opens, hour => now.TimeOfDay < TimeSpan.FromHours(hour)) is > 0 and var next ? next : NextMorning) - now.TimeOfDay;

    /// <summary>Asked again, noted and on the board in one step: two presses bring one ball.</summary>
    public void Event_RewardClick()
    {
        if (!IsRewardReady) return;

        var place = Globals.Vec2(RewardPanel.WorldPosition);
        DrawnObject? ball = null;
        if (!OfferClaim.Run(() =>
        {
            ball = DrawnObject.CreateLeafPointObj(Ball, place);
            LocalSaveManager.SetTime(Consts.MapleLeaf_RewardClaim, TimeC.Cn.Now);
        })) return;

        shown = -1;
        Crown.Get<Clips>().Alive()?.Play("click");
        AudioPlayer.PlaySound("SFX_FogAreaCompleted");
        ball.Alive()?.SwoopOffGridTo(place.X + Globals.Random(1.2f, 1.8f), place.Y - Globals.Random(1.6f, 2.2f), showGreenArrow: false, userDirected: false);
    }

    public void On_GameObject_Tapped()
    {
        if (Game.Visiting) return;

        if (LeafActivityManager.Instance.IsFinishAllFogMap) Say("Dialogs/Maple_FullyUnlocked");
        else if (!LeafActivityManager.Instance.IsActivityNow) Say("UI/NotOpenTips");
        else UIManager.Instance.OpenUIPanel(Consts.UIPanel_MapleLeaf_LandInfo);
    }

    void Say(string key) => FloatingText.Create(key, TextTypeID.LocKey, PrefabDB.Find(PrefabDB.kPrefabName_TextInfoNormal_Base + InfoTextColorID.Red), RewardPanel.WorldPosition, tilt: 0, scale: 1);
}
