using System.Text.Json.Nodes;

namespace Nimbrook.Local;

/// <summary>
/// A neighbour's camp, in the records in which the game stores a player's own. It lies on the same land (<c>content/platform/land.tsv</c>): his Glow has
/// lifted the mist from a part of it, and there grow his garden (<c>gardens.tsv</c>) and his brooklings.
/// </summary>
static class Camps
{
    const string Home = "Level_Home_Ex", Everybody = "*";
    const double Youngest = 10, FullGrown = 700;        // Glow at which things have their first and their last size
    const double Ragged = 1.5;                          // cells by which the edge of a bed wanders
    const int GlowOfABrookling = 30, FewestBrooklings = 3, MostBrooklings = 14;
    const int FirstBrookling = 10000;
    const int Width = 42, Height = 30;
    const float Zoom = 5.5f;

    // How the game lays its cells into the world.
    const double A = 1.2021069526672363, B = -0.4997499883174896, C = 0.26109400391578674, D = 0.607450008392334;

    static readonly string[] large = ["Green_Tree_7", "LifeTree_8", "LivingStone_7", "LivingStone_8", "MonsterHouse_3", "MonsterHouse_4"];    // two cells wide and high

    static readonly string[] kinds = ["Crimson", "Green", "Rock", "Grass", "Life", "River", "Wood", "Zephyr"];

    sealed record Bed(string Folk, string Thing, int First, int Last, int X, int Y, int Count);
    sealed record Place(int X, int Y, string Mist, int Glow);

    static readonly Bed[] beds = [.. Table.Rows("gardens").Select(static row => new Bed(row[0], row[1], Table.Int(row[2]), Table.Int(row[3]), Table.Int(row[4]), Table.Int(row[5]), Table.Int(row[6])))];
    static readonly Place?[,] land = ReadLand();

    /// <summary>What the game asks for, by the names of its records.</summary>
    public static Dictionary<string, string> Records(Neighbour who, Neighbour.Growth grown, JsonNode card)
    {
        var open = land.OfType<Place>().Where(place => place.Glow <= grown.Glow).ToList();
        int latest = open.Max(static place => place.Glow);
        var garden = open.Where(place => place.Glow < latest).ToHashSet();      // the mist has just left the rest, and it lies as everywhere
        return new()
        {
            [Home] = Level(who, grown, open, garden).ToJsonString(),
            ["_ownedMonsters"] = Brooklings(who, grown).ToJsonString(),
            ["PlayerMetaData"] = new JsonObject { ["2"] = grown.Glow, ["9"] = who.Camp, ["10"] = grown.Stars, ["16"] = who.Id, ["17"] = who.Image, ["24"] = card }.ToJsonString(),
            ["ChangeClothes"] = """{"0":{},"1":{}}""",
        };
    }

    static JsonObject Level(Neighbour who, Neighbour.Growth grown, List<Place> open, HashSet<Place> garden)
    {
        var cells = new JsonObject(garden.Select(static place => KeyValuePair.Create($"{place.X}_{place.Y}", (JsonNode?)new JsonObject { ["0"] = place.X, ["1"] = place.Y })));
        var clear = open.Select(static place => (place.X, place.Y)).ToHashSet();
        var mist = new JsonObject(Enumerable.Range(0, Width).Select(x => KeyValuePair.Create($"{x}", (JsonNode?)new JsonObject(Enumerable.Range(0, Height).Select(y =>
            KeyValuePair.Create($"{y}", (JsonNode?)(land[x, y] is { Mist: not "" } place && !clear.Contains((x, y)) ? place.Mist : "NONE")))))));
        return new()
        {
            ["1"] = new JsonObject { ["0"] = cells, ["1"] = new JsonObject { ["0"] = mist } },
            ["2"] = Things(who, grown, garden),
            ["3"] = new JsonObject { ["0"] = Position(beds[0].X, beds[0].Y, -50), ["1"] = Zoom },
            ["8"] = 1,
        };
    }

    /// <summary>Each bed around its middle, as far as there is room.</summary>
    static JsonObject Things(Neighbour who, Neighbour.Growth grown, HashSet<Place> garden)
    {
        var things = new JsonObject();
        var free = garden.ToDictionary(static place => (place.X, place.Y));
        double age = Math.Clamp(Math.Log(grown.Glow / Youngest) / Math.Log(FullGrown / Youngest), 0, 1);
        if (grown.HasWonder) Put(who.Wonder, free.Keys.MinBy(static place => Distance(place, beds[0]) is var far and > 1.5 ? far : double.MaxValue));
        foreach (var bed in beds.Where(bed => bed.Folk == Everybody || bed.Folk == who.Folk))
        {
            int count = bed.Folk == Everybody ? bed.Count : (int)Math.Ceiling(bed.Count * (0.5 + age / 2));
            foreach (var place in free.Keys.OrderBy(place => Distance(place, bed) + Chance.Draw("bed", who.Id, place.X * 100 + place.Y) * Ragged).Take(count).ToList())
                Put(bed.Last == 0 ? bed.Thing : $"{bed.Thing}_{bed.First + (int)Math.Round((bed.Last - bed.First) * age * Chance.Draw("size", who.Id, place.X * 100 + place.Y, 5, 10) / 10)}", place);
        }
        return things;

        void Put(string thing, (int X, int Y) at)
        {
            int size = large.Contains(thing) ? 2 : 1;
            var taken = Enumerable.Range(0, size * size).Select(i => (at.X + i % size, at.Y + i / size)).ToList();
            if (!taken.TrueForAll(free.ContainsKey)) return;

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
            var one = Thing(id, $"Dragon_{kinds[Chance.Draw("kind", who.Id, number, 0, kinds.Length - 1)]}_{size}_Root", Position(beds[0].X + far * Math.Cos(turn), beds[0].Y + far * Math.Sin(turn)), 1, onLand: false);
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

    /// <summary>Each mist with the Glow that lifts it, and what lies under it: rows of pieces, from the first to the last.</summary>
    static Place?[,] ReadLand()
    {
        var all = Table.Rows("land").SelectMany(static row => row[2].Split(' ').Select(static run => run.Split(':', '-')).SelectMany(run =>
            Enumerable.Range(Table.Int(run[1]), Table.Int(run[2]) - Table.Int(run[1]) + 1).Select(x => new Place(x, Table.Int(run[0]), row[0], row[1] == "" ? int.MaxValue : Table.Int(row[1]))))).ToList();
        var places = new Place?[Width, Height];
        foreach (var place in all) places[place.X, place.Y] = place;
        return places;
    }

    static double Distance((int X, int Y) place, Bed bed) => Math.Sqrt((place.X - bed.X) * (place.X - bed.X) + (place.Y - bed.Y) * (place.Y - bed.Y));
}
