using System.Text.Json.Nodes;

namespace Nimbrook.Local;

sealed partial class Neighbourhood
{
    static JsonObject CampOf(Neighbour who) => new() { ["uid"] = who.Id };
}
