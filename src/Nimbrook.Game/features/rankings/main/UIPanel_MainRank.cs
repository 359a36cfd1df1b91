namespace Nimbrook;

/// <summary>The camps of the valley, on a page for their Glow, one for their stars and one for their islets.</summary>
public sealed class UIPanel_MainRank : PopupUIBase
{
    public List<Toggle> _topButtons = [];               // in the order of the boards
    public Label _label_timer = null!;
    public UI_RankBoard board = null!;

    MainRankManager.RankType _rankType;
    int shownSecond = -1;

    public override void InitPanel()
    {
        InitAsPopup();
        for (int i = 0; i < _topButtons.Count; i++)
        {
            var type = (MainRankManager.RankType)i;
            _topButtons[i].Node.Below<Label>(hidden: true)!.Text = MainRankManager.GetRankName(type);
            _topButtons[i].Changed = isOn => { if (isOn) ShowBoard(type); };
        }
    }

    /// <summary>Also after a card was closed: the player may have another name now.</summary>
    public override void OnShowBegin()
    {
        base.OnShowBegin();
        Fetch().Forget();
    }

    async Task Fetch()
    {
        if (!await MainRankManager.Instance.TryGetRankFromCloud()) Toast.ShowTip(CnConst.MainRank.ErrorMsg.RequestError, InfoTextColorID.Red, Toast.TextTypeID.Text);
        if (this) _topButtons[(int)_rankType].Value = true;
        if (this) ShowBoard(_rankType);
    }

    void ShowBoard(MainRankManager.RankType type)
    {
        _rankType = type;
        board.Show(MainRankManager.Instance.GetRankAndRefreshSelf(type), row => $"{Globals.FormatWithCommas(row.Point)} {MainRankManager.GetRankName(type)}");
    }

    protected override void OnFrame()
    {
        if (shownSecond == (int)Time.RealNow) return;

        shownSecond = (int)Time.RealNow;
        _label_timer.Text = UIGlobal.GetFormatTime((int)(TimeC.Cn.Now.Date.AddDays(1) - TimeC.Cn.Now).TotalSeconds);
    }
}
