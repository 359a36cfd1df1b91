using System.Text.Json.Nodes;

namespace Nimbrook.Local;

// For developers, who cannot wait for days.
sealed partial class Neighbourhood
{
    const string AskSooner = Prefix + "ask sooner", GivenNow = Prefix + "given now ", LikedNow = Prefix + "liked now";

    bool hasHurried;                                    // since then the save knows less than we do

    /// <summary>Brings on what a day may bring, and lists all neighbours.</summary>
    JsonObject Hurry(string what, Neighbour? who)
    {
        hasHurried = true;
        switch (what)
        {
            case "request": store.Set(AskSooner, store.GetInt(AskSooner, 0) + 1); break;
            case "gifts":
                foreach (var friend in Friends)
                {
                    store.Set(GivenNow + friend.Id, 1);
                    store.Delete(Taken + friend.Id);
                }
                break;
            case "jar": store.Set(Jar, store.GetInt(Jar, 0) + FullJar); break;
            case "like": store.Set(LikedNow, store.GetInt(LikedNow, 0) + 1); break;
            case "help": store.Set(WantedSince, "0"); break;
            case "friend" when who != null: Agree(who, now); break;
        }
        return Good(Listed(Neighbour.All, static (entry, neighbourhood, who) => entry["friend"] = neighbourhood.IsFriend(who)));
    }
}
