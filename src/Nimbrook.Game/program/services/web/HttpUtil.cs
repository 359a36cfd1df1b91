/*
 * Sends JSON through Web.Post and turns the answer into a code and a text for the callback. A null
 * answer counts as a failed connection and one that is no JSON object as unreadable; both are told
 * with a code of the program's own. Post hands on just the data member, and null where that is no
 * text.
 */
using Brevin.Cloud;

namespace Brevin.Utils;

/// <summary>Posts JSON to addresses. Whoever asks is told a code and a text on a later frame.</summary>
public sealed partial class HttpUtil : TalunSingleton<HttpUtil>
{
    protected override void Init() { }

    static void Post(string url, object? postObj, float seconds, Action<int, string?>? result) => Web.Post(url, QuenbyJson.Serialize(postObj), seconds, answer =>
    {
        if (answer == null) result?.Invoke(SdkErrorCode.ServerTimeout, null);
        else if (QuenbyJson.Deserialize(answer) is not Dictionary<string, object?> said) result?.Invoke(SdkErrorCode.ServerUnknownError, null);
        else
            try { result?.Invoke(ServerUtils.GetInt(said, "code"), said.GetValueOrDefault("data") as string); }
            catch (Exception error)
            {
                Log.Error(error);
                // A null callback cannot get here: its arguments are then not evaluated either, so
                // nothing in the try throws.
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
}
