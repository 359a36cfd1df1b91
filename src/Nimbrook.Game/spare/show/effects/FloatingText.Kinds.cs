/*
 * Shows floating texts for bonus points, dragon power and event currency, and can mute the points
 * of merges for a while by storing the time at which the silence ends.
 */
namespace Nimbrook;

public partial class FloatingText
{
    public static void CreateBonusPointsText(string text, int points, Template template, Vector3 position) => Create(text, TextTypeID.Text, template, position, Tilt, ScaleOf(points));

    /// <summary>No points of merges are shown until then.</summary>
    public static void MuteFor(long seconds) => _muteUntil = TimeC.Cn.GetEpochTimestampFromNow() + seconds;

    /// <summary>
    /// The position is read once, at the call, and handed on as a plain vector.
    /// </summary>
    public static void CreateDragonPowerUp(DrawnObject owner, int amount) => CreateDragonPowerUpAtLocation(owner.Position3D, amount);
    public static void CreateDragonPowerUpAtLocation(Vector3 position, int amount) => ShowGain(PrefabDB.kPrefabName_TextDragonPowerUp, amount, position, CreatureScale);

    /// <summary>Is heard, too: longer for more.</summary>
    public static FloatingText? CreateEventCurrencyAtLocation(Vector3 position, int amount)
    {
        // 9 and more sounds long, 1 to 6 short. What is left is medium: 7 and 8, but also zero and
        // below.
        AudioManager.Play(amount switch { >= 9 => AudioManager.SFX_PointsEarned_Long_2, >= 1 and <= 6 => AudioManager.SFX_PointsEarned_Short_2, _ => AudioManager.SFX_PointsEarned_Medium });
        return ShowGain(PrefabDB.kPrefabName_TextEngagementEventCurrency, amount, position, EventScale);
    }
}
