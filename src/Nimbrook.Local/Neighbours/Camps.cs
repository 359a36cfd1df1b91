using System.Text.Json.Nodes;

namespace Nimbrook.Local;

/// <summary>
/// A neighbour's camp, in the records in which the game stores a player's own. It lies on the same land (<c>content/platform/land.tsv</c>): his Glow has
/// lifted the mist from a part of it, and there grow his garden (<c>gardens.tsv</c>) and his brooklings.
/// </summary>
static class Camps
{
    const string Home = "Level_Home_Ex", Everybody = "*";
    const double Youngest = 10, FullGrown = 700;        // Glow at which things have their first and their last size; from then on there are more of them
    const double Ragged = 1.5;                          // cells by which the edge of a bed wanders
    const int FewestOfABed = 3;                         // fewer are houses, and nobody needs more of them
    const int GlowOfABrookling = 30, FewestBrooklings = 3, MostBrooklings = 14;
    const int FirstBrookling = 10000;
    const int StarsForClothes = 45;
    const float Zoom = 5.5f;

    // How the game lays its cells into the world.
    const double A = 1.2021069526672363, B = -0.4997499883174896, C = 0.26109400391578674, D = 0.607450008392334;

    static readonly string[] large = ["Green_Tree_7", "LifeTree_8", "LivingStone_7", "LivingStone_8", "MonsterHouse_3", "MonsterHouse_4"];    // two cells wide and high

    static readonly string[] kinds = ["Crimson", "Green", "Rock", "Grass", "Life", "River", "Wood", "Zephyr"];

    sealed record Bed(string Folk, string Thing, int First, int Last, int X, int Y, int Count);

    static readonly Bed[] beds = [.. Table.Rows("gardens").Select(static row => new Bed(row[0], row[1], Table.Int(row[2]), Table.Int(row[3]), Table.Int(row[4]), Table.Int(row[5]), Table.Int(row[6])))];
    static readonly (int X, int Y, int Glow)[] land = [.. ReadLand()];

    /// <summary>What the game asks for, by the names of its records.</summary>
    public static Dictionary<string, string> Records(Neighbour who, Neighbour.Growth grown, JsonNode card)
    {
        var open = land.Where(piece => piece.Glow <= grown.Glow).Select(static piece => (piece.X, piece.Y)).ToHashSet();
        return new()
        {
            [Home] = Level(who, grown, open).ToJsonString(),
            ["_ownedMonsters"] = Brooklings(who, grown).ToJsonString(),
            ["PlayerMetaData"] = new JsonObject { ["2"] = grown.Glow, ["9"] = who.Camp, ["10"] = grown.Stars, ["16"] = who.Id, ["17"] = who.Image, ["24"] = card }.ToJsonString(),
            ["ChangeClothes"] = new JsonObject { ["0"] = new JsonObject(), ["1"] = grown.Stars < StarsForClothes ? new() : Clothes(who) }.ToJsonString(),
        };
    }

    static JsonObject Clothes(Neighbour who) =>
        new(who.BabyWears.Split(',').Select(static piece => KeyValuePair.Create(piece, (JsonNode?)new JsonObject { ["1"] = piece })));

    /// <summary>Mist lies wherever there is no record of the land.</summary>
    static JsonObject Level(Neighbour who, Neighbour.Growth grown, HashSet<(int X, int Y)> open) => new()
    {
        ["1"] = new JsonObject { ["0"] = new JsonObject(open.Select(static piece => KeyValuePair.Create($"{piece.X}_{piece.Y}", (JsonNode?)new JsonObject { ["0"] = piece.X, ["1"] = piece.Y }))) },
        ["2"] = Things(who, grown, [.. open]),
        ["3"] = new JsonObject { ["0"] = Position(beds[0].X, beds[0].Y, -50), ["1"] = Zoom },
        ["8"] = 1,
    };

    /// <summary>Each bed whose middle is out of the mist, as far as there is room.</summary>
    static JsonObject Things(Neighbour who, Neighbour.Growth grown, HashSet<(int X, int Y)> free)
    {
        var things = new JsonObject();
        double age = Math.Clamp(Math.Log(grown.Glow / Youngest) / Math.Log(FullGrown / Youngest), 0, 1), riches = Math.Max(1, Math.Sqrt(grown.Glow / FullGrown));
        if (grown.HasWonder) Put(who.Wonder, free.MinBy(static place => Distance(place, beds[0]) is var far and > 1.5 ? far : double.MaxValue));
        foreach (var bed in beds.Where(bed => (bed.Folk == Everybody || bed.Folk == who.Folk) && free.Contains((bed.X, bed.Y))).ToList())
        {
            int count = bed.Count < FewestOfABed ? bed.Count : (int)Math.Ceiling(bed.Count * riches * (bed.Folk == Everybody ? 1 : 0.5 + age / 2));
            foreach (var place in free.OrderBy(place => Distance(place, bed) + Chance.Draw("bed", who.Id, place.X * 100 + place.Y) * Ragged).Take(count).ToList())
            {
                double size = age * Math.Min(1, riches * Chance.Draw("size", who.Id, place.X * 100 + place.Y, 5, 10) / 10);
                Put(bed.Last == 0 ? bed.Thing : $"{bed.Thing}_{bed.First + (int)Math.Round((bed.Last - bed.First) * size)}", place);
            }
        }
        return things;

        void Put(string thing, (int X, int Y) at)
        {
            int size = large.Contains(thing) ? 2 : 1;
            var taken = Enumerable.Range(0, size * size).Select(i => (at.X + i % size, at.Y + i / size)).ToList();
            if (!taken.TrueForAll(free.Contains)) return;

            foreach (var place in taken) free.Remove(place);
            things[$"{things.Count + 1}"] = Thing(things.Count + 1, thing, Position(at.X + size / 2.0, at.Y + size / 2.0), size, onLand: true);
        }
    }

    static JsonObject Brooklings(Neighbour who, Neighbour.Growth grown)
    {
        var all = new JsonObject();
        int count = Math.Clamp(grown.Glow / GlowOfABrookling, FewestBrooklings, MostBrooklings);
        for (int number = 1; number <= count; number++)
        {
            int id = FirstBrookling + number, size = Math.Min(4, 1 + (int)(Math.Log2(Math.Max(1, grown.Glow / Youngest)) * Chance.Draw("grown", who.Id, number)));
            double turn = number * 2.4, far = 1 + number * 0.35;        // scattered around the middle
            var one = Thing(
                id, $"Dragon_{kinds[Chance.Draw("kind", who.Id, number, 0, kinds.Length - 1)]}_{size}_Root",
                Position(beds[0].X + far * Math.Cos(turn), beds[0].Y + far * Math.Sin(turn)), 1, onLand: false);
            one["15"] = new JsonObject { ["0"] = Home, ["1"] = Home, ["3"] = 10 };
            all[$"{id}"] = one;
        }
        return new() { ["0"] = all, ["1"] = who.Id };
    }

    static JsonObject Thing(int id, string name, JsonObject position, int size, bool onLand) =>
        new() { ["0"] = $"{id}", ["1"] = name, ["2"] = position, ["18"] = -1, ["23"] = size, ["24"] = size, ["25"] = onLand, ["26"] = true, ["27"] = 6 };

    static JsonObject Position(double x, double y, double? z = null)
    {
        double high = C * x + D * y;
        return new() { ["x"] = A * x + B * y, ["y"] = high, ["z"] = z ?? high };
    }

    /// <summary>What comes out of the mist at which Glow: rows of pieces, from the first to the last.</summary>
    static IEnumerable<(int X, int Y, int Glow)> ReadLand() =>
        from row in Table.Rows("land") from run in row[1].Split(' ') let ends = Array.ConvertAll(run.Split(':', '-'), Table.Int)
        from x in Enumerable.Range(ends[1], ends[2] - ends[1] + 1) select (x, ends[0], Table.Int(row[0]));

    static double Distance((int X, int Y) place, Bed bed) => Math.Sqrt((place.X - bed.X) * (place.X - bed.X) + (place.Y - bed.Y) * (place.Y - bed.Y));
}
