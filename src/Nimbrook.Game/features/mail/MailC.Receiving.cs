namespace Nimbrook;

// What is in letters comes to the player. One of the backend is deleted there first, and a note remembers its goods until they are his: wherever
// the program is stopped, nothing is lost and nothing comes twice.
public sealed partial class MailC
{
    const string NoteKey = "mail_";

    bool isReceivingAll;

    sealed record Note(MailCategory Category, List<GoodsData> Goods);

    /// <summary>False: it is all still in the letter.</summary>
    public async Task<bool> Receive(MailData mail)
    {
        if (mail.hasRead || !mail.HasRewardReceive || mail.IsClosed) return false;
        if (mail.mailId is { } id)
        {
            OfferNotes.Put(NoteKey + id, QmJson.Serialize(new Note(mail.mailCategory, mail.goodsList!))!);
            return await DeleteAndGive(id);
        }

        return OfferClaim.Run(() =>
        {
            mail.UpdateReadState(true);
            Give(mail.mailCategory, mail.goodsList!);
        });
    }

    /// <summary>One letter after the other, without a look at them. What would be lost or waits elsewhere stays in its letter.</summary>
    public async Task ReceiveAll()
    {
        if (isReceivingAll) return;

        isReceivingAll = true;
        try
        {
            foreach (var mail in mailDataList.Where(static mail => mail is { HasRewardReceive: true, hasRead: false, IsClosed: false, IsControl: false, HasTooMuchEnergy: false }).ToList()) await Receive(mail);
        }
        finally { isReceivingAll = false; }
    }

    /// <summary>What the backend was asked for and the game did not give before it ended, or before an answer came.</summary>
    async Task GoOnReceiving()
    {
        foreach (string about in OfferNotes.Open(NoteKey).ToList()) await DeleteAndGive(about[NoteKey.Length..]);
    }

    async Task<bool> DeleteAndGive(string id)
    {
        if (await Task.WhenAny(App.Settings.Flush()) is { IsCompletedSuccessfully: false } || await Delete(id) is not { } answer) return false;
        if (!answer.IsGood)
        {
            OfferNotes.Take(NoteKey + id);              // the letter is still there
            return false;
        }

        bool isGiven = false;
        OfferClaim.Run(() =>
        {
            if (OfferNotes.Take(NoteKey + id) is not { } text || QmJson.Deserialize<Note>(text) is not { } note) return;

            LocalSaveManager.SetInt(MAIL_ID + id, 1);
            Give(note.Category, note.Goods);
            isGiven = true;
        });
        if (isGiven) mailDataList.Find(mail => mail.mailId == id)?.hasRead = true;
        return isGiven;
    }

    static Task<Reply?> Delete(string id) => CloudAsk.Send(CloudFuncC.FuncName.Mail_Delete, QuenbyJson.Serialize(new Dictionary<string, object?> { ["id"] = id }));

    /// <summary>A letter with goods gives them first. False: it is still there.</summary>
    public async Task<bool> DeleteMail(MailData mail)
    {
        bool isGone = mail.HasRewardReceive && !mail.IsClosed && !mail.hasRead ? await Receive(mail)
            : mail.mailId == null || mail.IsHad || await Delete(mail.mailId) is { IsGood: true };
        if (!isGone) return false;

        if (mail.mailId != null) LocalSaveManager.SetInt(MAIL_ID + mail.mailId, ThrownAway);
        mailDataList.Remove(mail);
        if (LocalDB.LocalMailList.Remove(mail)) LocalDB.UpdateLocalMailData();
        return true;
    }

    /// <summary>Things for a driftland or the island wait there.</summary>
    static void Give(MailCategory category, List<GoodsData> goods)
    {
        switch (category)
        {
            case MailCategory.CommonEvent: SendTo(EventArea.Event); break;
            case MailCategory.FestivalEvent: SendTo(EventArea.Festival); break;
            case MailCategory.DemonIsland: Send(RewardPlace.Shore, static name => name); break;
            case MailCategory.Special_ElfRetrieve: Rewards.Give([new(GoodsType.Special_ElfRetrieve, "", 1)], RewardFromType.Special_ElfRetrieve, RewardPlace.Home); break;
            default: Rewards.Give(goods, RewardFromType.Mail, RewardPlace.Home); break;
        }

        void SendTo(EventArea area)
        {
            if (EventArea.IsReal(area.Current)) Send(area.Place, area.ObjectOf);
        }

        void Send(RewardPlace place, Func<string, string> objectFor) =>
            Rewards.Give(goods.ConvertAll(one => one.goodsType == GoodsType.Billing ? one : new(GoodsType.Item, objectFor(one.goodsName), one.goodsCount)), RewardFromType.Mail, place);
    }
}
