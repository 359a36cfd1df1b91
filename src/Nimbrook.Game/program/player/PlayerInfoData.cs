namespace Nimbrook;

/// <summary>What the player has chosen for his card.</summary>
public partial class QmUserModel
{
    public string ProfilePicUrl = ProfilePicture.Usual;
    public int Sex;                                     // 0 not said, 1 male, 2 female

    const string UsualName = "UI/Main/GardenName";

    /// <summary>A camp has the usual name, in the player's language, until it gets its own.</summary>
    public string CampName
    {
        get => OwnCampName == "" ? LanguageManager.GetText(UsualName) : OwnCampName;
        set => OwnCampName = value == LanguageManager.GetText(UsualName) || value == LanguageManager.GetEnglish(UsualName) ? "" : value;
    }

    public string OwnCampName { get; private set; } = "";
}

/// <summary>The player's own card.</summary>
public sealed class PlayerInfoData : SingletonClass<PlayerInfoData>
{
    QmUserModel? mine;

    public QmUserModel GetMyUserModel() => mine ??= Read();
    public string GetCampName() => GetMyUserModel().CampName;

    /// <summary>The camp has a name of its own.</summary>
    public bool HasCampProfileBeenSet => GetMyUserModel().OwnCampName != "";

    /// <summary>The save is another one now.</summary>
    internal void Forget() => mine = null;

    static QmUserModel Read() => QmSaveLoad.LoadUserModalPlayer() is not { } saved ? new()
        : new() { CampName = saved.CampName ?? "", ProfilePicUrl = saved.ProfilePicUrl ?? ProfilePicture.Usual, Sex = saved.Sex };

    public void SetProfileInfo(string campName, string profilePicUrl, int sex)
    {
        var card = GetMyUserModel();
        (card.CampName, card.ProfilePicUrl, card.Sex) = (campName, profilePicUrl, sex);
        QmSaveLoad.SaveUserModalPlayer(SaveData_UserModalPlayer.GetSaveDataObject());
        UIPanel_MainPanel.Current?.RefreshProfile();
        Features.Run(static feature => feature.CardChanged);
    }

    /// <summary>Somebody else has a camp of this name.</summary>
    public void ResetSetName(string tag) => SetProfileInfo(LanguageManager.GetText("UI/Main/GardenName") + tag, GetMyUserModel().ProfilePicUrl, GetMyUserModel().Sex);
}
