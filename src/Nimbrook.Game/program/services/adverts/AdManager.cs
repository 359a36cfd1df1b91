namespace Nimbrook;

/// <summary>Clips that are watched for a reward. A ticket takes the place of one.</summary>
public static partial class AdManager
{
    const float SecondsUntilReward = 0.2f;
    const int RewardId = 1;                                 // 0 stands for a clip without a reward

    /// <summary>What a clip is watched for. The services get its name.</summary>
    public enum ADTag { Default, BabyTask, Chest, ChestRoom, Energy, WakeUpElf, AddChallengeTime }

    /// <param name="Slot">Where its time is kept, when it can be watched only now and then.</param>
    sealed record Request(ADTag Tag, string? Slot, Action Completed);

    static Request? running;                                // one at a time; it ends with its result
    static bool isListening, isPlaying;                     // to the services; the clip runs

    /// <summary>False hides every button that leads to a clip.</summary>
    public static bool CanShowAD() => HasRewardAd() && EnableWatchAD;
    public static bool HasRewardAd() => QuenbySdk.HasRewardAd() && !GameCfgC.IsBlockAd();

    /// <summary>The action runs at most once, and only for a clip that was watched to its end or skipped with a ticket.</summary>
    public static void PlayAd(ADTag adTag, Action completedCB) => Ask(new(adTag, null, completedCB));

    /// <summary>The same, for something that can be watched only now and then.</summary>
    /// <param name="adID">Under this key the last time is kept.</param>
    public static void PlayAd_WithInterval(ADTag adTag, string adID, TimeSpan interval, Action completedCB)
    {
        if (JustifyCanWatchADNow(adID, interval)) Ask(new(adTag, adID, completedCB));
    }

    /// <summary>A clip without a reward.</summary>
    public static void ShowInterstitialAD(string adTag) { if (CanShowAD()) QuenbySdk.ShowAd(adTag); }

    static void Ask(Request request)
    {
        if (running != null || !CanShowAD()) return;

        if (!isListening) QuenbySdkListener.OnAdEvent += Hear;
        (isListening, running) = (true, request);
        if (ADTicketManager.Instance.TicketAmount == 0) Play();
        else UIManager.Show(new UIPanelData_ADTicket(Play, Skip, closed: static () => { if (!isPlaying) running = null; }), hideOpenUI: false);
    }

    static void Play()
    {
        isPlaying = true;
        QuenbySdk.ShowRewardAd(running!.Tag.ToString(), RewardId);
    }

    /// <summary>The ticket goes and the reward comes in one step. While the game may not save, both stay where they are.</summary>
    static void Skip()
    {
        var request = running!;
        running = null;
        OfferClaim.Run(() =>
        {
            ADTicketManager.Instance.AddADTicketAmount(-1, $"TicketUsed_ADSkip:{request.Tag}");
            Reward(request);
        });
    }

    static void Hear(QuenbySdk.AdEventType what, int rewardId, string tag, int kind)
    {
        if (running is not { } request || what is not (QuenbySdk.AdEventType.RewardAdShowFinished or QuenbySdk.AdEventType.RewardAdShowFailed)) return;

        (running, isPlaying) = (null, false);
        if (what == QuenbySdk.AdEventType.RewardAdShowFinished) Give(request).Forget();
    }

    /// <summary>While the game may not save, as on the way to another place, the reward waits.</summary>
    static async Task Give(Request request)
    {
        do await Wait.RealSeconds(SecondsUntilReward);
        while (QmSaveLoad.BlockSave(true));
        Reward(request);
    }

    static void Reward(Request request)
    {
        AddNumADWatch(RewardId);
        CountForTasks();
        if (request.Slot != null) SetWatchADDatetimeNow(request.Slot);
        request.Completed();
    }

    static partial void CountForTasks();

    public static void AddNumADWatch(int rewardId)
    {
        if (rewardId != 0) InnerMetrics.NumAdsWatched++;
        else InnerMetrics.NumInterstitialWatched++;
    }
}
