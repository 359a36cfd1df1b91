namespace Nimbrook;

// What the buttons do. One thing at a time: the backend answers within seconds, or not at all.
public sealed partial class UIPanelMail
{
    bool deleting;                                              // busy with reading, receiving or deleting
    Vector3[]? givesFrom;

    public override Vector3[]? GetRewardItemsPos() => givesFrom;

    public void OnReceive()
    {
        if (selected is not { } mail) return;
        if (mail.HasTooMuchEnergy) UIManager.Show(new ModalDefinition_EnergyStoreLimit(mail.Energy, () => Do(() => Receive(mail))), UILayer.PopupFront);
        else Do(() => Receive(mail));
    }

    public void OnDelete()
    {
        if (selected is { } mail) Do(() => Delete(mail));
    }

    /// <summary>One after the other. What would be lost stays in its letter, and asks when that is opened. Words are there to be read.</summary>
    public void OnReadAll() => Do(async () =>
    {
        bool isDone = true;
        foreach (var mail in MailC.Instance.mailDataList.Where(static mail => mail is { HasRewardReceive: true, hasRead: false, IsClosed: false, HasTooMuchEnergy: false }).ToList()) isDone &= await Receive(mail);
        return isDone;
    });

    async Task<bool> Receive(MailData mail)
    {
        if (!IsDestroyed)
            givesFrom = selected == mail
                ? [.. rewardItemList.Select(static item => item.Node.WorldPosition)]
                : [.. mailTabList.Where(tab => tab.mailData == mail).Select(static tab => tab.gift.Node.WorldPosition)];
        if (!await MailC.Instance.Receive(mail)) return false;
        if (IsDestroyed) return true;

        Refresh(mail);
        if (mail.ForElsewhere is { Count: > 0 } goods) ShowWay(mail, goods);
        return true;
    }

    /// <summary>What belongs to a driftland or to the island flies to the button that leads there.</summary>
    void ShowWay(MailData mail, List<GoodsData> goods)
    {
        UIManager.ShowUIFloatingText(LanguageManager.GetText("Mail/WaitsThere"));
        if (UIPanel_MainPanel.Current.Alive()?.WayTo("EventPullDataBtn") is not { } way || givesFrom is not { Length: > 0 } from) return;

        for (int i = 0; i < goods.Count; i++) UICollectEffect.StartPlay(mail.ObjectFor(goods[i]), from[i % from.Length], way.WorldPosition);
    }

    async Task<bool> Delete(MailData mail)
    {
        if (!await MailC.Instance.DeleteMail(mail)) return false;
        if (IsDestroyed) return true;

        ShowTabs();
        if (mailTabList.Count > 1) mailTabList[0].Select();        // a single one is open already
        return true;
    }

    public void Event_OnDenyBtnClick() => UIManager.ShowUIFloatingText(LanguageManager.GetText(selected?.mailCategory == MailCategory.HyperLink ? "UI/Mail/UnableClaimTip" : "UI/Mail/RewardTips2"));

    /// <summary>A letter may lead to a page, never to a file or a program.</summary>
    public void Event_OnLinkBtnClick()
    {
        if (selected is not { } mail) return;

        if (!mail.hasLink) mail.UpdateLinkState();
        Refresh(mail);
        if (Uri.TryCreate(mail.mailFrom, UriKind.Absolute, out var address) && address.Scheme == Uri.UriSchemeHttps) App.OpenAddress(address.AbsoluteUri);
    }

    public void Event_OnRefreshBtnClick() => Do(async () =>
    {
        var answer = new TaskCompletionSource();
        MailC.Instance.RequestMailData(answer.SetResult);
        await answer.Task;
        if (IsDestroyed) return true;

        ShowTabs();
        if (mailTabList.Count == 0) UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/Mail/MailBlankTip"));
        return true;
    });

    async void Do(Func<Task<bool>> work)
    {
        if (deleting) return;

        deleting = true;
        UIMostTopInteractiveMask.Instance.OpenOnlyBlockRaycast();
        try
        {
            if (!await work()) UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/DataLoadingFailed"));
        }
        catch (Exception error) { Log.Error(error); }
        finally
        {
            deleting = false;
            UIMostTopInteractiveMask.Instance.Alive()?.Close();
        }
    }
}
