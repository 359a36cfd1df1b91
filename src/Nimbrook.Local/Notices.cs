using System.Text.Json.Nodes;
using Nimbrook.Engine;

namespace Nimbrook.Local;

/// <summary>What the game wants the player to be told while he is away. Of each kind the last request counts.</summary>
sealed class Notices(ISettingsStore store)
{
    const string Kinds = "notices";

    public void Take(JsonObject request)
    {
        string kind = (string?)request["msg_type"] ?? "";
        if (kind == "") return;

        store.Transaction(() =>
        {
            var kinds = new HashSet<string>(Known);
            if ((string?)request["op_type"] == "delete") kinds.Remove(kind); else kinds.Add(kind);
            store.Set(Kinds, string.Join('\n', kinds));
            store.Set("notice " + kind, request.ToJsonString(Backend.PlainText));
        });
    }

    string[] Known => store.GetText(Kinds, "").Split('\n', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>A line each, for developers.</summary>
    public string Tell() => string.Join('\n', Known.Select(kind => $"{kind}: {store.GetText("notice " + kind, "")}"));
}
