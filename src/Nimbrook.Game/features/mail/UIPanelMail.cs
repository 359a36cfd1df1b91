namespace Nimbrook;

/// <summary>The post: letters on the left, the chosen one open on the right.</summary>
public sealed partial class UIPanelMail : PopupUIBase
{
    const int GiftsInSight = 4;
    const float HeightBesideGifts = 260, HeightOfPage = 480;    // of the words

    public Node tabGrid = null!, MailBg = null!, noMailPanel = null!, refreshBtn = null!, readAllBtn = null!, selectMailTip = null!, whichFirst = null!, shipPlace = null!;
    public Node mailPanel = null!, photos = null!, placeOnPhoto = null!, rewardArea = null!, rewardGrid = null!, receivedTip = null!, receiveBtn = null!, denyBtn = null!, LinkBtn = null!, deleteBtn = null!;
    public Label mailTitleTxt = null!, mailSenderTxt = null!, mailContentTxt = null!;
    public UIMailTab mailTabPrefab = null!;
    public UICommonIconItem rewardPrefab = null!;
    public ScrollView ScrollView = null!, rewardScrollView = null!;
    public Panel textArea = null!;

    readonly List<UIMailTab> mailTabList = [];
    readonly List<UICommonIconItem> rewardItemList = [];

    MailData? selected;
    HightLightUIItem? liftedBar;
    Node? place;                                        // on the photo of the letter

    public static void Open() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_Mail);

    public override void InitPanel()
    {
        InitAsPopup();
        ShipSetting = new() { homeShipPos = shipPlace, closeToCollectToShipImmediately = false };
        MailC.Instance.TrySortMailList();
        MailC.Instance.IsOpen = true;
        ShowTabs();
    }

    protected override void OnDestroyed()
    {
        MailC.Instance.IsOpen = false;
        OnHideBegin();
    }

    /// <summary>So that gems are seen to arrive.</summary>
    public override void OnShowBegin() => liftedBar = liftedBar.Alive() ?? UIPanel_MainPanel.LiftBar(CurrencyID.Premium);

    public override void OnHideBegin()
    {
        liftedBar.Alive()?.Destroy();
        UIPanel_MainPanel.Current?.RefreshButtons();
    }

    void ShowTabs()
    {
        foreach (var tab in mailTabList) tab.Node.Destroy();
        mailTabList.Clear();
        foreach (var mail in MailC.Instance.mailDataList.Where(static mail => !mail.IsControl))
        {
            mailTabList.Add(mailTabPrefab.Node.Copy(tabGrid).Get<UIMailTab>()!);
            mailTabList[^1].InitData(mail, OnMailTabSelected);
        }
        MailBg.IsOn = selectMailTip.IsOn = mailTabList.Count > 0;
        noMailPanel.IsOn = mailTabList.Count == 0;
        (selected, mailPanel.IsOn) = (null, false);
        ShowWhatWaits();
        var news = mailTabList.FindAll(static tab => !tab.mailData.hasRead);
        if ((news.Count > 0 ? news : mailTabList) is [var only]) only.Select();
    }

    /// <summary>Nobody is asked to choose among letters that he knows.</summary>
    void ShowWhatWaits()
    {
        readAllBtn.IsOn = mailTabList.Count(static tab => tab.mailData is { HasRewardReceive: true, hasRead: false, IsClosed: false }) > 1;
        whichFirst.IsOn = mailTabList.Exists(static tab => !tab.mailData.hasRead);
    }

    /// <summary>Opening a letter without goods reads it.</summary>
    void OnMailTabSelected(MailData mail)
    {
        selected = mail;
        if (!mail.HasRewardReceive && !mail.hasRead) mail.UpdateReadState(true);
        selectMailTip.IsOn = false;
        mailPanel.IsOn = true;
        mailTitleTxt.Text = mail.Title;
        var sender = MailSender.Of(mail);
        foreach (var photo in photos.Children) photo.IsOn = photo.Name == sender.Photo;
        place.Alive()?.Destroy();
        place = mail.place == "" ? null : PrefabDB.Find(mail.place).Alive()?.Create(placeOnPhoto);
        mailSenderTxt.Text = SenderLine(sender, mail);
        mailContentTxt.Text = mail.Words;
        textArea.Size = textArea.Size with { Y = mail.HasRewardReceive ? HeightBesideGifts : HeightOfPage };
        ScrollView.ToStart();
        ShowRewards(mail);
        Refresh(mail);
    }

    static string SenderLine(MailSender sender, MailData mail) =>
        mail.Left is { } left ? LanguageManager.GetText("Mail/FromAndStays").With(sender.Name, UIGlobal.GetFormatTime(left)) : LanguageManager.GetText("Mail/From").With(sender.Name);

    void ShowRewards(MailData mail)
    {
        foreach (var item in rewardItemList) item.Node.Destroy();
        rewardItemList.Clear();
        rewardArea.IsOn = mail.HasRewardReceive;
        foreach (var goods in mail.goodsList ?? [])
        {
            rewardItemList.Add(rewardPrefab.Node.Copy(rewardGrid).Get<UICommonIconItem>()!);
            rewardItemList[^1].Node.IsOn = true;
            rewardItemList[^1].InitIconAsync(mail.ObjectFor(goods), goods.goodsCount, goods.goodsType == GoodsType.UnlimitedWork);
        }
        if (rewardItemList.Count > GiftsInSight) rewardScrollView.ToStart();
    }

    /// <summary>What can be done with it now.</summary>
    void Refresh(MailData mail)
    {
        foreach (var tab in mailTabList)
            if (tab.mailData == mail) tab.Refresh();
        ShowWhatWaits();
        if (mail != selected) return;

        bool waits = mail.HasRewardReceive && !mail.hasRead;
        receivedTip.IsOn = mail.HasRewardReceive && mail.hasRead;
        receiveBtn.IsOn = waits && !mail.IsClosed;
        denyBtn.IsOn = waits && mail.IsClosed;
        LinkBtn.IsOn = mail.mailCategory == MailCategory.HyperLink;
        deleteBtn.IsOn = !waits && !(LinkBtn.IsOn && mail.IsClosed);
    }
}
