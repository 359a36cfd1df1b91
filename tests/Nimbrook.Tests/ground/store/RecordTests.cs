/*
 * Checks that save records survive the trip to text and back, and that pooled records don't leak
 * old values. Reflection finds the record types, Fill and Value load them with seeded random data,
 * and two writers, Export and SyncText.Of, must give the same text. The later tests fix details by
 * hand: reuse of pooled records, the exact text of one object, damaged input and guids beyond 32
 * bits. Seeds are fixed, so a failure comes back on the next run.
 */
using System.Collections;
using System.Numerics;
using System.Reflection;
using Xunit;

namespace Nimbrook.Tests;

public class RecordTests
{
    /// <summary>
    /// Types are found by reflection, so a new record is tested as soon as it implements
    /// ISyncFields and has a public constructor without parameters.
    /// </summary>
    public static TheoryData<Type> Records =>
        [.. typeof(QmSyncObject).Assembly.GetTypes().Where(type => type.IsAssignableTo(typeof(ISyncFields)) && !type.IsAbstract && type.GetConstructor([]) != null)];

    /// <summary>With every part, with none, and with random values: both ways to the text agree, and what was read is written the same.</summary>
    [Theory]
    [MemberData(nameof(Records))]
    public void Every_record_comes_back_as_it_was(Type type)
    {
        // Seed -1 leaves the record blank, seed 0 sets each field because NextDouble stays below
        // 1, and seeds 1 to 19 set a field with a chance of 0.6.
        for (int seed = -1; seed < 20; seed++)
        {
            var record = (ISyncFields)Activator.CreateInstance(type)!;
            if (seed >= 0) Fill(record, new Random(seed), seed == 0 ? 1 : 0.6, depth: 3);
            string text = record.Export().ToString();
            Assert.Equal(text, SyncText.Of(record));

            // A partly filled record may lose something on its first reading, such as a flag whose
            // value is missing. So the text need only be stable from the second writing on, and
            // just the full record of seed 0 must match its first text.
            var again = (ISyncFields)Activator.CreateInstance(type)!;
            again.Import(new QmSyncObject(text));
            var third = (ISyncFields)Activator.CreateInstance(type)!;
            third.Import(again.Export());
            Assert.Equal(again.Export().ToString(), third.Export().ToString());
            if (seed == 0) Assert.Equal(text, again.Export().ToString());

            again.Import(new QmSyncObject());   // an old save without any of its keys
        }
    }

    /// <param name="isWhole">Records at the end hold empty ones, and no yes stands before nothing.</param>
    internal static void Fill(object record, Random random, double share, int depth, bool isWhole = false)
    {
        foreach (var field in record.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public))
            if (field.GetValue(record) is UberDictionary<ulong, SaveData_DrawnObject> monsters)
                for (ulong guid = 1; guid < 4; guid++) monsters.Add(guid, new SaveData_DrawnObject { m_guid = guid, m_prefabName = "Elf_1", m_exists_monsterData = true, m_monsterData = new() });
            else if (random.NextDouble() < share) field.SetValue(record, Value(field.FieldType, random, share, depth, isWhole));
    }

    /// <summary>
    /// Picks a value that differs from the type's default, so that a field lost on the way shows
    /// up: numbers start at 1 and a bool is true. Null comes back only for a record at depth 0 when
    /// isWhole is false.
    /// </summary>
    static object? Value(Type type, Random random, double share, int depth, bool isWhole)
    {
        if (type == typeof(bool)) return true;
        if (type == typeof(int)) return random.Next(1, 1 << 30);
        if (type == typeof(long)) return random.NextInt64(1, long.MaxValue);
        if (type == typeof(ulong)) return (ulong)random.NextInt64(1, long.MaxValue);
        // Exponents run from -8 to 11, which reaches both the plain and the exponent form of the
        // text.
        if (type == typeof(float)) return random.NextSingle() * MathF.Pow(10, random.Next(-8, 12));
        if (type == typeof(string)) return "Tree_" + random.Next();
        if (type == typeof(GoodsData)) return new GoodsData(GoodsType.Item, "Tree_" + random.Next(), random.Next(1, 99));
        if (type == typeof(DateTime)) return new DateTime(2026, 1, 1).AddMinutes(random.Next(1 << 20));
        if (type == typeof(Vector3)) return new Vector3(random.NextSingle(), -random.NextSingle(), 3);
        if (type == typeof(OwnedLevel)) return new OwnedLevel("Level_1_" + random.Next(9), true, [new("Tree_1", "", true), new("Tree_1", "", true), new("Tree_1", "x", false)]);
        if (type == typeof(Dictionary<string, int>)) return new Dictionary<string, int> { ["Tree"] = random.Next(), ["Ärger \"1\""] = 0 };
        // Index 0 is skipped as the likely default, so an enum needs at least two values.
        if (type.IsEnum) return Enum.GetValues(type).GetValue(random.Next(1, Enum.GetValues(type).Length));
        if (type.IsArray || type.IsGenericType)
        {
            // The last type argument is the element, which is the value type in a dictionary.
            // Elements get share 1, and nulls are dropped, so a list of records at depth 0 ends up
            // empty. Lists don't use up depth; nested records do.
            var element = type.IsArray ? type.GetElementType()! : type.GetGenericArguments()[^1];
            var list = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(element))!;
            for (int i = 0; i < 3; i++)
                if (Value(element, random, 1, depth, isWhole) is { } value) list.Add(value);
            return type.IsArray ? list.GetType().GetMethod("ToArray")!.Invoke(list, null) : list;
        }
        // Ends the recursion for records that contain their own kind.
        if (depth == 0) return isWhole ? Activator.CreateInstance(type) : null;

        object record = Activator.CreateInstance(type)!;
        Fill(record, random, share, depth - 1, isWhole);
        return record;
    }

    [Fact]
    public void A_record_that_is_used_again_keeps_nothing()
    {
        var used = new SaveData_DrawnObject();
        // Share 1 dirties the public fields, so a field that Reset forgets differs from the blank
        // one. Private fields are compared as well.
        Fill(used, new Random(1), share: 1, depth: 1);
        used.Reset();
        var blank = new SaveData_DrawnObject();
        Assert.All(typeof(SaveData_DrawnObject).GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic), field => Assert.Equal(field.GetValue(blank), field.GetValue(used)));
    }

    [Fact]
    public void Records_are_only_used_again_once_they_are_text() => Fresh.Start(static () =>
    {
        static ISyncObject Save(ulong guid) => PlaceRecords.Copy(() =>
        {
            var thing = PlaceRecords.Thing();
            (thing.m_guid, thing.m_prefabName) = (guid, "Tree_1");
            return new SaveData_Level { m_drawnObjectsData = [thing] };
        });
        static string TextOf(ulong guid) => SyncText.Of(new SaveData_Level { m_drawnObjectsData = [new() { m_guid = guid, m_prefabName = "Tree_1" }] });

        // Three saves wait before one of them becomes text. Had the pool handed out a record
        // twice, two texts would show the same guid. The fourth save comes after the texts, when
        // records may be used again.
        var waiting = new[] { Save(1), Save(2), Save(3) };
        Assert.Equal([TextOf(1), TextOf(2), TextOf(3)], waiting.Select(SyncText.Of));
        Assert.Equal(TextOf(4), SyncText.Of(Save(4)));
    });

    [Fact]
    public void An_object_has_the_text_that_saves_have()
    {
        // The guid is written as a string, the NaN in y becomes 0, and empty parts still appear as
        // {}.
        var tree = new SaveData_DrawnObject { m_guid = 5_000_000_000, m_prefabName = "Tree_1", m_exists_position = true, m_position = new(1.5f, float.NaN, 0), m_hp = 3, m_widthInTiles = 1 };
        Assert.Equal(
            """{"0":"5000000000","1":"Tree_1","2":{"x":1.5,"y":0,"z":0},"5":false,"18":3,"19":false,"20":false,"23":1,"24":0,"25":false,"27":6,"26":false,"28":{},"29":{},"30":0,"31":{},"32":{},"33":{},"34":{},"35":{}}""",
            tree.Export().ToString());
    }

    /// <summary>
    /// Both texts say false under key 26, yet the one without key 27 comes back as initialized. A
    /// guid that isn't a number reads as 0, and the -5 must not reach the starting time.
    /// </summary>
    [Theory]
    [InlineData("""{"0":"7","1":"a","26":false}""", true, 7ul)]
    [InlineData("""{"0":"abc","1":"a","26":false,"27":6,"22":"-5"}""", false, 0ul)]
    public void Old_and_damaged_objects_are_read_as_far_as_they_go(string text, bool initialized, ulong guid)
    {
        var thing = SyncKeys.Read<SaveData_DrawnObject>(new QmSyncObject(text));
        Assert.Equal((initialized, guid, 0L), (thing.m_isOriginalObjectInitialized, thing.m_guid, thing.m_alarmBonusStartingTime));
    }

    [Fact]
    public void Objects_with_large_numbers_do_not_replace_each_other()
    {
        // 1, 2^32 + 1 and 2^33 + 1 share their lower 32 bits, and 3,000,000,000 is too large for
        // an int. Keys cut down to an int would make things overwrite each other, and fewer than
        // four would come back.
        ulong[] guids = [1, 3_000_000_000, (1ul << 32) + 1, (1ul << 33) + 1];
        var things = guids.Select(guid => new SaveData_DrawnObject { m_guid = guid, m_prefabName = "a" }).ToList();
        foreach (ISyncFields record in new ISyncFields[] { new SaveData_Level { m_drawnObjectsData = things }, new SaveData_BringHome { m_drawnObjectsData = things } })
        {
            var again = (ISyncFields)Activator.CreateInstance(record.GetType())!;
            again.Import(new QmSyncObject(SyncText.Of(record)));
            var found = again is SaveData_Level level ? level.m_drawnObjectsData! : ((SaveData_BringHome)again).m_drawnObjectsData;
            Assert.Equal(guids, found.Select(thing => thing.m_guid));
        }
    }
}
