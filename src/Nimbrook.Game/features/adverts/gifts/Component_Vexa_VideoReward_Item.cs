using VideoStatus = Nimbrook.VideoRewardSlot.VideoStatus;

namespace Nimbrook;

/// <summary>A panel with such rows.</summary>
public interface IGivesForClips
{
    /// <summary>The pictures of the gift that is taken now.</summary>
    Component_Vexa_VideoReward_Item_DrawnObject[] GivesFrom { set; }

    void UpdatePIP();
}

/// <summary>A gift among the free ones, and what there is to do for it just now.</summary>
public sealed class Component_Vexa_VideoReward_Item : Component
{
    public Component_Vexa_VideoReward_Item_DrawnObject[] ItemDrawnObjects = [];
    public Node NextTimeObj = null!;
    public Node? FreeRewardBtn, adBtn, ADCDObj, NoADObj;    // the first for what is free, the others for what a film brings
    public Label? adBtnCount, ADCDLabel, leftToday;

    public Component_Progress_Green? progress_Green;        // films for the next gift, in some places

    VideoRewardSlot? slot;
    IGivesForClips panel = null!;
    IReadOnlyList<RewardItemSystem.RewardID>? shown;

    public void SetItemInfo(VideoRewardSlot? slot, IGivesForClips panel)
    {
        (this.slot, this.panel, Node.IsOn, shown) = (slot, panel, slot != null, null);
        Refresh();
    }

    public void Refresh()
    {
        if (slot == null) return;

        var status = slot.Status();
        NextTimeObj.IsOn = status == VideoStatus.TimesOut;
        FreeRewardBtn.Alive()?.IsOn = status == VideoStatus.Free;
        adBtn.Alive()?.IsOn = status == VideoStatus.Available;
        ADCDObj.Alive()?.IsOn = status == VideoStatus.CD;
        NoADObj.Alive()?.IsOn = status == VideoStatus.None;
        if (!slot.IsFree) ShowCounts(slot);
        if (slot.ShownGift is var gift && gift != shown) ShowGift(shown = gift);
    }

    void ShowCounts(VideoRewardSlot slot)
    {
        ADCDLabel!.Text = UIGlobal.GetFormatTime(slot.SecondsLeft);
        bool isLong = slot.ViewCount > 1 && slot.GiftsLeft > 0;
        adBtnCount.Alive()?.Node.Parent!.IsOn = isLong;
        adBtnCount.Alive()?.Text = $"{slot.ViewCount - slot.ToWatch}/{slot.ViewCount}";
        progress_Green.Alive()?.Node.IsOn = isLong;
        progress_Green.Alive()?.Init(slot.ViewCount, slot.ViewCount - slot.ToWatch, needFade: false);
        leftToday!.Node.IsOn = slot.GiftsLeft > 1;
        leftToday.Text = LanguageManager.GetText("FreeGifts/Left").With(slot.GiftsLeft);
    }

    void ShowGift(IReadOnlyList<RewardItemSystem.RewardID> gift)
    {
        for (int i = 0; i < ItemDrawnObjects.Length; i++) ItemDrawnObjects[i].SetInfoItem(gift.ElementAtOrDefault(i));
    }

    public void ClickReceiveBtn()
    {
        panel.GivesFrom = ItemDrawnObjects;
        if (!slot!.TryTakeFree()) return;

        Refresh();
        panel.UpdatePIP();
    }

    public void ClickADBtn()
    {
        panel.GivesFrom = ItemDrawnObjects;
        slot!.Watch(() => { if (!IsDestroyed) Refresh(); });
    }
}
