namespace Nimbrook;

public interface IUserService
{
    string GetUserID();
    bool IsFirstInstall();
    string GetIDFA();
}

/// <summary>An id for this installation, made once. It tells nothing about the device.</summary>
public sealed class UserService : AbstractService, IService, IUserService
{
    const string UserIdKey = "userService_UserId";

    string userID = "";
    bool firstInstallFlag;

    public void Awake() { }

    public void Start()
    {
        userID = LocalSaveManager.GetString(UserIdKey, "");
        firstInstallFlag = userID == "";
        Context.GetInstance().PutData("ctx/coreapp", "userid", GetUserID(), updateIfExists: true);
    }

    public void Destroy() { }

    public string GetUserID()
    {
        if (userID == "") LocalSaveManager.SetString(UserIdKey, userID = MD5Tool.CalculateMD5Hash(Guid.NewGuid().ToString()));
        return userID;
    }

    public bool IsFirstInstall() => firstInstallFlag;

    /// <summary>A computer has no id for adverts.</summary>
    public string GetIDFA() => "";
}
