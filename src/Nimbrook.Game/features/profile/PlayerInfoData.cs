/*
 * Keeps the player's own card in memory as one shared model, read from the save on first use and
 * written back whole after each change. The setters alter that model and then call SaveLocal,
 * which copies it into a save record. Forget drops the model, so the next access reads the save
 * again. GetMyUserModel hands out the live object, not a copy, so a change made to it directly is
 * visible at once but is not saved by itself.
 */
namespace Nimbrook;

/// <summary>The player's own card: what he has chosen for it, and what was last known about his camp.</summary>
public sealed class PlayerInfoData : SingletonClass<PlayerInfoData>
{
    QmUserModel.Player? mine;

    public QmUserModel.Player GetMyUserModel() => mine ??= Read();
    public string GetCampName() => GetMyUserModel().CampName;

    /// <summary>The save is another one now.</summary>
    internal void Forget() => mine = null;

    static QmUserModel.Player Read()
    {
        // Without a saved card these defaults apply. The copy below turns null texts into empty
        // ones and an empty picture into the usual one, so readers need no null checks.
        var card = QmSaveLoad.LoadUserModalPlayer() ?? new() { Name = "---", Tag = "perfect", BestLevelId = Consts.LEVEL_START_1, HalvixId = "null" };
        return new()
        {
            Id = GameLoginC.Uid, ProfilePicUrl = string.IsNullOrEmpty(card.ProfilePicUrl) ? ProfilePicture.Usual : card.ProfilePicUrl,
            Name = card.Name ?? "", CampName = card.CampName ?? "", Tag = card.Tag ?? "", Sex = card.Sex, BestLevelId = card.BestLevelId ?? "", HalvixId = card.HalvixId ?? "", Disabled = card.Disabled,
            DragonPower = card.DragonPower, DragonsDiscovered = card.DragonsDiscovered, Score = card.Score, StarCount = card.StarCount,
        };
    }

    public void SetUserStats(int dragonPower, int starCount, int score, int dragonsDiscovered, string bestLevelId)
    {
        var card = GetMyUserModel();
        (card.DragonPower, card.StarCount, card.Score, card.DragonsDiscovered, card.BestLevelId) = (dragonPower, starCount, score, dragonsDiscovered, bestLevelId);
        SaveLocal();
    }

    public void SetProfileInfo(string campName, string profilePicUrl, int sex)
    {
        var card = GetMyUserModel();
        (card.CampName, card.ProfilePicUrl, card.Sex) = (campName, profilePicUrl, sex);
        SaveLocal();
        // Comes after the change, because the main panel draws the profile anew from it. When
        // there is no UI or no main panel, only the save is updated.
        CommonUISystem.Instance.Alive()?.mainPanel.Alive()?.RefreshProfile();
    }

    /// <summary>Somebody else has a camp of this name.</summary>
    public void ResetSetName(string tag)
    {
        GetMyUserModel().CampName = LanguageManager.GetText("UI/Main/GardenName") + tag;
        SaveLocal();
    }

    void SaveLocal()
    {
        // CampName is read through its getter, so a camp without a name of its own is saved under
        // the usual one.
        var card = GetMyUserModel();
        QmSaveLoad.SaveUserModalPlayer(new()
        {
            ProfilePicUrl = card.ProfilePicUrl, Name = card.Name, CampName = card.CampName, Tag = card.Tag, Sex = card.Sex, BestLevelId = card.BestLevelId, HalvixId = card.HalvixId, Disabled = card.Disabled,
            DragonPower = card.DragonPower, DragonsDiscovered = card.DragonsDiscovered, Score = card.Score, StarCount = card.StarCount,
        });
    }
}

public sealed partial class Game
{
    public PlayerInfoData PlayerInfo => PlayerInfoData.Instance;
}
