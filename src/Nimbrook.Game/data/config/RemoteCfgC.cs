namespace Nimbrook;

/// <summary>What the backend sets for all players, as JSON texts by name.</summary>
public sealed partial class RemoteCfgC : SingletonClass<RemoteCfgC>
{
    /// <summary>"" when there is none.</summary>
    public string TryGetConfigString(string key) => NotBuilt.Yet<string>("remote configuration", "");

    public void GetAllConfigs() => CloudFuncC.RequestRemoteConfig();

    public void RequestSuccess(Dictionary<string, object?> data)
    {
        NotBuilt.Yet("remote configuration");
        GameCfgC.IsRemoteCfgRequest = true;
    }

    public void RequestFail() => GameCfgC.IsRemoteCfgRequest = true;
}
