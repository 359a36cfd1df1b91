namespace Nimbrook;

/// <summary>What today's celebration does, and when.</summary>
public sealed class UIPanel_Birthday_Buff : PopupUIBase
{
    /// <summary>For its button, by the kind of the buff.</summary>
    public static readonly string[] Pictures = ["", "icon_merging", "icon_buff_hammer", "icon_pillow"];

    static readonly string[] texts = ["UI/Birthday/CrazyMerge", "UI/Birthday/ElfOrgy", "UI/Birthday/VitalityTree"];      // by the kind of the buff

    public Label Title = null!, DescText = null!, TimeLeftText = null!;
    public Node NoticeText = null!, OpenText = null!;
    public List<Node> Icons = [];

    int shownSecond = -1;

    /// <summary>Whoever has looked is not called again today.</summary>
    public static void Show()
    {
        if (CelebrationBuffs.Today == null) return;

        LocalSaveManager.SetInt(Consts.Birthday_Buff_Btn_PipToday, 1);
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_Birthday_Buff);
    }

    public static bool IsNews => LocalSaveManager.GetInt(Consts.Birthday_Buff_Btn_PipToday, 0) == 0;

    public override void InitPanel() => InitAsPopup();

    protected override void OnFrame()
    {
        if (shownSecond == (int)Time.RealNow) return;

        shownSecond = (int)Time.RealNow;
        if (CelebrationBuffs.Today is { } buff) Show(buff);
        else if (isShowUI) ClickCloseBtnEvent();
    }

    void Show(CelebrationBuff buff)
    {
        var now = TimeC.Server.Now();
        bool isAnnounced = buff.IsAnnounced(now);
        int kind = (int)buff.BuffType - 1;
        Title.Text = LanguageManager.GetText(texts[kind]);
        DescText.Text = LanguageManager.GetText(texts[kind] + "Tip");
        for (int i = 0; i < Icons.Count; i++) Icons[i].IsOn = i == kind;
        (NoticeText.IsOn, OpenText.IsOn) = (isAnnounced, !isAnnounced);
        TimeLeftText.Text = UIGlobal.GetFormatTime((isAnnounced ? buff.BuffStartTime : buff.BuffEndTime) - now);
    }
}
