using Brevin.Cloud;
using Brevin.MiniGame;

namespace Brevin.Event.ADQ;

/// <summary>Asks the backend which advert the player came from.</summary>
public sealed class ADQDataTrack
{
    const string base_url = "http://conversions.invalid/conv";

    public static ADQDataTrack Instance => field ??= new();

    public string gdt_vid = "";                             // the click, as the platform named it when the game was opened
    string cb = "";

    public Dictionary<string, object?> ADQData { get; set; } = [];

    public void GetDataFromServer() => CloudStorage.CallFunctionToSelf("api_get_click", new() { ["channel"] = "gdt", ["appid"] = MiniGameConfig.appid, ["requestId"] = gdt_vid }, (_, answer) =>
    {
        ADQData = CloudStorage.GetCloudData(answer);
        if (ADQData.Count > 0) cb = ServerUtils.GetString(ADQData, "callbackurl");
    }, static _ => { });

    public string GetUrl(string uselessKey) => cb == "" ? base_url : $"{base_url}?cb={cb}";
}
