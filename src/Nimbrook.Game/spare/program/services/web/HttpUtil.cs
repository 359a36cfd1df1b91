/*
 * Sends posts with a time limit of ten seconds or with 0 in its place, and reports through a
 * callback. Event posts go another way: they wait for a condition, then ask for their address and
 * drop the result.
 */
namespace Brevin.Utils;

public partial class HttpUtil
{
    public delegate string UrlGet(string key);
    public delegate bool InstanceInit();

    const int HttpRequestTimeout = 10;                      // seconds

    public void HttpPost(string url, object? postObj, Action<int, string?>? result) => Post(url, postObj, HttpRequestTimeout, result);
    public void HttpPostWithoutTimeout(string url, object? postObj, Action<int, string?>? result) => Post(url, postObj, 0, result);

    /// <summary>Nobody hears how it went. It waits until its address is known.</summary>
    /// <param name="postObj">JSON.</param>
    public void HttpEventPost(UrlGet urlGet, string key, string postObj, InstanceInit? initFunc) => PostWhenReady(urlGet, key, postObj, initFunc).Forget();

    static async Task PostWhenReady(UrlGet urlGet, string key, string postObj, InstanceInit? initFunc)
    {
        // Without initFunc there is no wait. The address is asked for only afterwards, because
        // urlGet may not know it earlier.
        if (initFunc != null) await Wait.Until(() => initFunc());
        Web.Post(urlGet(key), postObj, 0, static _ => { });
    }
}
