namespace Nimbrook;

/// <summary>Presents for new land, the newest first, and what the next one will give.</summary>
public sealed class UIPanel_FogUnlockPack : PopupUIBase
{
    public UI_FogUnlockItem nextUnlock = null!, row = null!;
    public Node grid = null!, shipPlace = null!, nothing = null!;     // nothing waits: Wick has time

    readonly List<UI_FogUnlockItem> itemList = [];
    Vector3[]? taken;                                   // where the presents lie that are taken now

    public override void InitPanel()
    {
        base.InitPanel();
        ShipSetting = new() { homeShipPos = shipPlace };
    }

    public override Vector3[]? GetRewardItemsPos() => taken;

    public bool TryReceive(FogUnlockPackConfigData reward, IEnumerable<UICommonIconItem> icons)
    {
        taken = [.. icons.Where(static icon => icon.Node.IsOn).Select(static icon => icon.Node.WorldPosition)];
        return FogUnlockPackManager.Instance.TryReceive(reward);
    }

    public override void OnRefresh()
    {
        var manager = FogUnlockPackManager.Instance;
        while (itemList.Count < manager.Waiting.Count) itemList.Add(row.Node.Copy(grid).Get<UI_FogUnlockItem>()!);
        for (int i = 0; i < itemList.Count; i++) itemList[i].SetInfo(manager.Waiting.ElementAtOrDefault(i), this, isNextUnlockFog: false);
        nothing.IsOn = manager.Waiting.Count == 0;
        nextUnlock.SetInfo(manager.nextFogData, this, isNextUnlockFog: true);
    }
}

/// <summary>One area: its presents, and a button to take them or to learn how to get there.</summary>
public sealed class UI_FogUnlockItem : Component
{
    public Label label = null!;
    public Label? glow;                                 // of the next one: what the camp has, and what it takes
    public Node btn_Receive = null!, btn_Goto = null!;
    public UICommonIconItem[] iconList = [];

    const float SecondsToSeeThemFly = 1.3f;

    FogUnlockPackConfigData? rewardData;
    UIPanel_FogUnlockPack panel = null!;

    public void SetInfo(FogUnlockPackConfigData? data, UIPanel_FogUnlockPack panel, bool isNextUnlockFog)
    {
        (rewardData, this.panel, Node.IsOn) = (data, panel, data != null);
        if (data == null) return;

        label.Text = isNextUnlockFog ? CnConst.FogUnlockPack.nextFog : CnConst.FogUnlockPack.fog.With(GlowOf(data));
        if (glow != null) glow.Text = $"{DrawnObject.TotalDragonPower}/{GlowOf(data)}";
        (btn_Receive.IsOn, btn_Goto.IsOn) = (!isNextUnlockFog, isNextUnlockFog);
        iconList.ShowGoods(GoodsData.GetGoodsData(data.rewards));
    }

    /// <summary>It stood on the sign in the mist.</summary>
    static int? GlowOf(FogUnlockPackConfigData data) =>
        Enum.TryParse(data.fogGroupID, out FogGroupID group) ? Game.Instance.CurrentLevel?.Data?.FogGoals.GetValueOrDefault(group)?.TimesToComplete : null;

    public void ClickReceiveBtn()
    {
        if (rewardData is not { } reward || !panel.TryReceive(reward, iconList)) return;

        panel.OnRefresh();
        if (!FogUnlockPackManager.Instance.HasRewardsToReceive()) DelayInvoke.DelayDo(() => { if (panel) panel.ClickCloseBtnEvent(); }, SecondsToSeeThemFly);
    }

    public void ClickGotoBtn() => UIManager.Show(Consts.UIPanel_GoalFogInfo_ElfPower);
}
