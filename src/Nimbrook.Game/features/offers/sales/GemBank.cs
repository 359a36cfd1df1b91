/*
 * Holds at most one deposit of gems and the paid right to the one-day time. SaveGem checks the
 * request, takes the gems through Trade and records the deposit; TakeGem pays it back, with
 * interest once the days are over, and empties the record. Both write through Keep, which also
 * saves all sales.
 */
namespace Nimbrook;

/// <summary>For how long gems can be saved, and what they bring.</summary>
/// <param name="rate">In percent, for the whole time.</param>
/// <param name="unLock">Free for everybody.</param>
public sealed record BankBusiness(string keyId, int rate, int days, int minNumber, int maxNumber, bool unLock)
{
    public string Name => LanguageManager.GetText("SceneUI/GemBankSaveDays").With(keyId);

    /// <summary>
    /// 1000 gems at 7 percent give 1070. Halves go to the even number: 1150 would bring 80.5, which
    /// becomes 80, so 1230 in all.
    /// </summary>
    public int WithInterest(int gems) => gems + (int)MathF.Round((float)gems * rate / 100);
}

/// <summary>Keeps gems for some days and gives back more. Whoever takes them earlier gets what he put in.</summary>
public sealed partial class GemBank : SaveRecord<QmSyncObject>
{
    const int Least = 1000, Most = 1500;

    enum Keys { IsPayUnLock, SaveId, SaveGemNumber, SaveTime }

    /// <summary>
    /// The order matters to the page, which matches cards by index and begins with the last entry.
    /// Deposits are saved by keyId, so a changed key loses the link to its time and interest.
    /// </summary>
    public static readonly BankBusiness[] BusinessConfig =
        [new("1", 7, 1, Least, Most, false), new("7", 7, 7, Least, Most, true), new("15", 20, 15, Least, Most, true), new("30", 50, 30, Least, Most, true)];

    public bool IsPayUnLock { get; private set; }
    public string SaveId { get; private set; } = "";
    public int SaveGemNumber { get; private set; }
    public TimeStamp SaveTime { get; private set; } = new(0ul);

    public bool HasDeposit => SaveId != "" && SaveGemNumber > 0;
    /// <summary>
    /// A deposit whose id is unknown never ripens; it can still be taken out, without interest.
    /// </summary>
    public bool IsExpire => HasDeposit && GetBusinessById(SaveId) is { } business && SaveTime.DaysToNow() >= business.days;

    public static BankBusiness? GetBusinessById(string keyId) => Array.Find(BusinessConfig, business => business.keyId == keyId);
    public bool IsUnlocked(BankBusiness business) => business.unLock || IsPayUnLock;

    public void UnLockBusiness()
    {
        if (IsPayUnLock) return;

        IsPayUnLock = true;
        SaleManager.Instance.SaveSales();
    }

    public bool SaveGem(string keyId, int gemNumber)
    {
        if (HasDeposit) return Refuse("TaskResult/NoRepeatSave");
        // The limits are checked here again, whatever the slider allowed; both ends are included,
        // so 1000 and 1500 pass.
        if (GetBusinessById(keyId) is not { } business || gemNumber < business.minNumber || gemNumber > business.maxNumber) return Refuse("TaskResult/DataError");
        if (!IsUnlocked(business)) return Refuse("TaskResult/CloseRequirePay");

        var result = Trade.Buy(CurrencyID.Premium, gemNumber, [], RewardFromType.Default, () =>
        {
            // Recorded inside the trade, so the deposit is written as part of the payment and not
            // on a refusal for lack of gems.
            Keep(keyId, gemNumber, TimeStamp.Current);
            return true;
        });
        // Only a lack of gems is explained here; any other failure just returns false.
        if (result != TradeResult.TooDear) return result == TradeResult.Done;

        Currencies.ShowNotEnoughPremiumCurrency();
        return Refuse("TaskResult/LessPremium");
    }

    /// <summary>What was put in comes back even when such a time is no longer offered.</summary>
    public bool TakeGem(string keyId)
    {
        if (!HasDeposit || keyId != SaveId) return false;

        // Reckoned before Keep empties the deposit. IsExpire is true only for a known business, so
        // the lookup cannot give null there.
        int gems = IsExpire ? GetBusinessById(keyId)!.WithInterest(SaveGemNumber) : SaveGemNumber;
        return OfferClaim.Run(() =>
        {
            Currencies.Credit(CurrencyID.Premium, gems, forceAdd: false, "GemBank");
            // Empties the deposit in the same claim as the credit, so that a second call finds
            // nothing to pay.
            Keep("", 0, new(0ul));
        });
    }

    void Keep(string keyId, int gems, TimeStamp since)
    {
        (SaveId, SaveGemNumber, SaveTime) = (keyId, gems, since);
        SaleManager.Instance.SaveSales();
    }

    static bool Refuse(string why)
    {
        Toast.ShowTip(LanguageManager.GetText(why), InfoTextColorID.Red, Toast.TextTypeID.Text);
        return false;
    }

    protected override void Fields(RecordFields f)
    {
        // Properties can't be passed by reference, so copies go through the record and are put
        // back only when reading.
        var (isPaid, id, gems, time) = (IsPayUnLock, SaveId, SaveGemNumber, SaveTime.GetSaveDataObject());
        f.Value(Keys.IsPayUnLock, ref isPaid).Value(Keys.SaveId, ref id).Value(Keys.SaveGemNumber, ref gems).Record(Keys.SaveTime, ref time);
        if (f.IsReading) (IsPayUnLock, SaveId, SaveGemNumber, SaveTime) = (isPaid, id, gems, new(time));
    }
}
