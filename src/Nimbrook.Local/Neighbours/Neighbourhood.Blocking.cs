using System.Text.Json.Nodes;

namespace Nimbrook.Local;

// Whom the player keeps away, whom he has complained about, and when the others keep him away.
sealed partial class Neighbourhood
{
    const string Blocked = Prefix + "blocked ", Reported = Prefix + "reported ";

    bool IsBlocked(Neighbour who) => store.Has(Blocked + who.Id);

    JsonObject Block(Neighbour who)
    {
        Part(who);
        store.Delete(Asked + who.Id);
        store.Delete(Agreed + who.Id);
        store.Set(Blocked + who.Id, today);
        return Good(AllBlocked(Named(who)));
    }

    JsonObject Unblock(Neighbour who)
    {
        store.Delete(Blocked + who.Id);
        return Good(AllBlocked(Named(who)));
    }

    JsonObject AllBlocked(JsonObject answer)
    {
        answer["blocked"] = Listed(Neighbour.All.Where(IsBlocked));
        return answer;
    }

    JsonObject Report(Neighbour who, string reason, string detail)
    {
        store.Set(Reported + who.Id, $"{reason}: {detail}");
        return Good(Named(who));
    }

    /// <summary>Who is kept away hears nothing else.</summary>
    static JsonObject WithComplaint(JsonObject news, Complaint complaint, long end)
    {
        news["complaint"] = new JsonObject { ["reason"] = complaint.Reason, ["until"] = end };
        return news;
    }
}

/// <summary>Somebody has complained about the player.</summary>
/// <param name="Reason">As players choose it when they complain themselves.</param>
/// <param name="Minutes">For which he is kept away, from the first time on that he asks for the others. With 0 he is only warned.</param>
sealed record Complaint(string Reason, int Minutes)
{
    public static readonly string[] Reasons = ["Name", "Gifts", "Other"];

    long end;

    public long EndAt(long now) => end == 0 ? end = now + Minutes * 60 : end;
}
