namespace Nimbrook;

// More time. The first is a present, each further one in the same round costs twice as much, up to four times.
public sealed partial class ChallengeLevelController
{
    internal const int PriceOfTime = 50;
    const int MostDoublings = 2;

    static bool hasReceivedFreeTimeBoost;               // ever

    /// <summary>In gems.</summary>
    public int GetTimeBoostCost() => hasReceivedFreeTimeBoost ? PriceOfTime << Math.Min(NumPurchasesMade, MostDoublings) : 0;

    /// <summary>Seconds.</summary>
    public static float GetTimeAwarded() => Playing?.Data?.ChallengeTimeLimitSecondsPurchase ?? 0;

    /// <summary>True when the time is there, and paid. All of it is written at once.</summary>
    public bool OnExtraTimePurchased()
    {
        int cost = GetTimeBoostCost();
        if (levelState == LevelState.Disabled || Playing is not { m_state: LevelStateID.Playing }) return false;

        return Trade.Pay(CurrencyID.Premium, cost, GemSpendTo.LevelRevive, () =>
        {
            if (cost > 0)
            {
                NumPurchasesMade++;
                trackEventSpendDiamond += cost;
            }
            hasReceivedFreeTimeBoost = true;
            AwardMoreTime(GetTimeAwarded());
        });
    }

    /// <summary>The clock runs again.</summary>
    public void AwardMoreTime(float seconds)
    {
        TimeLeftInSeconds += seconds;
        levelState = LevelState.Running;
        OfferClaim.Show(static () =>
        {
            AudioPlayer.PlaySound("SFX_Challenge_TimeAdded");
            if (MusicManager.Exists) MusicManager.AudioPlayer.FadeIn(MusicSeconds, forceToNoVolumeFirst: false);
        });
    }

    public static void OnSave(SaveData_PlayerData data) => data.HasReceivedFreeTimeBoost = hasReceivedFreeTimeBoost;
    public static void OnLoad(SaveData_PlayerData data) => hasReceivedFreeTimeBoost = data.HasReceivedFreeTimeBoost;
}
