namespace Nimbrook;

/// <summary>Clips that are watched for a reward.</summary>
public static partial class AdManager
{
    /// <summary>What a clip is watched for. The services get its name.</summary>
    public enum ADTag { Default, BabyTask, Chest, ChestRoom, Energy, WakeUpElf, AddChallengeTime }

    /// <summary>False hides every button that leads to a clip.</summary>
    public static bool CanShowAD() => NotBuilt.Yet("clips", false);

    /// <summary>The action runs at most once, and only for a clip that was watched to its end or skipped with a ticket.</summary>
    public static void PlayAd(ADTag adTag, Action completedCB) => NotBuilt.Yet("clips");

    /// <summary>The same, for something that can be watched only now and then.</summary>
    /// <param name="adID">Under this key the last time is kept.</param>
    public static void PlayAd_WithInterval(ADTag adTag, string adID, TimeSpan interval, Action completedCB) => NotBuilt.Yet("clips");
}
