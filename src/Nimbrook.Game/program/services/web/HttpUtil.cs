using Brevin.Cloud;

namespace Brevin.Utils;

/// <summary>Posts JSON to addresses. Whoever asks is told a code and a text on a later frame.</summary>
public sealed class HttpUtil : TalunSingleton<HttpUtil>
{
    public delegate string UrlGet(string key);
    public delegate bool InstanceInit();

    const int HttpRequestTimeout = 10;                      // seconds

    protected override void Init() { }

    public void HttpPost(string url, object? postObj, Action<int, string?>? result) => Post(url, postObj, HttpRequestTimeout, result);
    public void HttpPostWithoutTimeout(string url, object? postObj, Action<int, string?>? result) => Post(url, postObj, 0, result);

    static void Post(string url, object? postObj, float seconds, Action<int, string?>? result) => Web.Post(url, QuenbyJson.Serialize(postObj), seconds, answer =>
    {
        if (answer == null) result?.Invoke(SdkErrorCode.ServerTimeout, null);
        else if (QuenbyJson.Deserialize(answer) is not Dictionary<string, object?> said) result?.Invoke(SdkErrorCode.ServerUnknownError, null);
        else
            try { result?.Invoke(ServerUtils.GetInt(said, "code"), said.GetValueOrDefault("data") as string); }
            catch (Exception error)
            {
                Log.Error(error);
                result!(SdkErrorCode.SerializationFailed, null);
            }
    });

    /// <param name="postObj">JSON. The answer is handed on whole.</param>
    public void HttpCloudPost(string url, string postObj, Action<int, string>? result) => Web.Post(url, postObj, 0, answer =>
    {
        if (answer == null) result?.Invoke(CloudCode.NetErr, "OrrinWebRequest NetworkError");
        else if (QuenbyJson.Deserialize(answer) is Dictionary<string, object?> said) result?.Invoke(ServerUtils.GetInt(said, "code"), answer);
        else result?.Invoke(CloudCode.DataErr, "json parse error");
    });

    /// <summary>Nobody hears how it went. It waits until its address is known.</summary>
    /// <param name="postObj">JSON.</param>
    public void HttpEventPost(UrlGet urlGet, string key, string postObj, InstanceInit? initFunc) => PostWhenReady(urlGet, key, postObj, initFunc).Forget();

    static async Task PostWhenReady(UrlGet urlGet, string key, string postObj, InstanceInit? initFunc)
    {
        if (initFunc != null) await Wait.Until(() => initFunc());
        Web.Post(urlGet(key), postObj, 0, static _ => { });
    }
}
