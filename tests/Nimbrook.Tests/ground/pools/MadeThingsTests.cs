/*
 * Checks how things are made from named templates, kept for reuse and counted while they live.
 * Begin sets the backend and the game's assembly, and comes before the first thing is made. From
 * there the tests follow the different ways to get a thing: directly by name, from a pool with an
 * upper limit, through reference counts, or from a cache that holds one of a kind. Several destroy
 * a thing on purpose, because pools, counts and caches must notice that.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class MadeThingsTests
{
    /// <summary>
    /// Templates are looked up by name, so the game's assembly has to be known before a test asks
    /// for one.
    /// </summary>
    static void Begin()
    {
        App.Backend = new NullBackend();
        App.Game = typeof(Globals).Assembly;
    }

    [Fact]
    public void Things_are_made_by_the_names_of_their_templates() => Fresh.Start(static () =>
    {
        Begin();
        var star = Globals.CreateFromPrefabAt("Fallen_Star_1", new(1, 2, 3)).Result;
        Assert.Equal(("Fallen_Star_1", new(1, 2, 3)), (star.Name, star.WorldPosition));
        Assert.Equal("Root", Globals.CreateFromPrefab("Root").Result!.Name);
        // A name without a template gives null and no exception.
        Assert.True(Globals.CreateFromPrefab("No such thing").Result == null);
        Assert.Equal((true, false), (PrefabDB.PrefabExists("Fallen_Star_1").Result, PrefabDB.PrefabExists("No such thing").Result));
    });

    [Fact]
    public void A_thing_with_two_old_names_bears_the_one_that_was_asked_for() => Fresh.Start(static () =>
    {
        Begin();
        var names = new ExcelTextDatabase();
        names.Read("names", SheetText.Write(["OldName", "NewName"], [["Star_A", "Fallen_Star_1"], ["Star_B", "Fallen_Star_1"]]));
        UGameFileNames.Instance.LoadFileNames(names);
        // Both old names lead to the same template. Asking for Star_A again after Star_B shows
        // that the name belongs to each request and isn't left over from an earlier one.
        string[] asked = ["Star_A", "Star_B", "Star_A", "Fallen_Star_1"];
        Assert.Equal(asked, asked.Select(static name => PrefabDB.Find(name)!.Create().Name));
    });

    [Fact]
    public void Fireworks_end_with_their_scene() => Fresh.Start(static () =>
    {
        var backend = new NullBackend();
        Begin();
        Scene.Active = Scene.Add("Scene_Level").Result!;
        // The node that launches the fireworks outlives its scene, so nothing ends the launching
        // merely by removing that node.
        new Node("helpers") { OutlivesScenes = true }.Add<Globals>().PlayFireworks(5);
        Frames(0.5);
        int seen = Count();
        Scene.Active = Scene.Add("Scene_Level").Result!;
        Frames(0.5);
        // More than one and fewer than five shows that the launching was under way when the scene
        // changed. The same count half a second later shows that it stopped there.
        Assert.True(seen is > 1 and < 5 && Count() == seen);

        static int Count() => Scene.AllWithLasting.Sum(static scene => scene.Nodes.Count(static node => node.Name == "FireworksFX"));
        void Frames(double seconds)
        {
            // Time moves only here, a sixtieth of a second before each frame, so half a second is
            // about thirty frames whatever the speed of the machine.
            for (double end = backend.Now + seconds; backend.Now < end;)
            {
                backend.Now += 1 / 60.0;
                Frame.Run(backend);
            }
        }
    });

    [Fact]
    public void Sparks_come_from_their_pool_and_go_back() => Fresh.Start(static () =>
    {
        Begin();
        string name = PrefabDB.kPrefabNames_LifeParticles[0];
        // With a limit of two, the third thing is still handed out but doesn't belong to the pool:
        // it isn't counted, and Recycle refuses it.
        var pool = new CacheObjList<DrawnObject>(buildNum: 1, maxNum: 2);
        var first = pool.PopGo(name).Result!;
        var second = pool.PopGo(name).Result!;
        var extra = pool.PopGo(name).Result!;
        Assert.Equal((2, 0), (pool.GetPrefabCount(name), pool.GetCacheCount(name)));
        Assert.False(pool.Recycle(name, extra));
        Assert.True(pool.Recycle(name, second));
        Assert.Same(second, pool.PopGo(name).Result);

        // A destroyed thing frees its share of the limit. The second is still in use, so the next
        // request must make a new one, and the count is two again.
        first.Node.DestroyNow();
        Assert.NotSame(second, pool.PopGo(name).Result);
        Assert.Equal(2, pool.GetPrefabCount(name));
    });

    [Fact]
    public void A_template_is_in_use_while_things_made_of_it_live() => Fresh.Start(static () =>
    {
        Begin();
        Node first = AddressableManager.InstantiateGameObject("Lock")!, second = AddressableManager.InstantiateGameObject("Lock")!;
        // Loading the template adds nothing to the count, which stays at the two living things.
        AddressableManager.LoadAsset<Template>("Lock");
        Assert.Equal(2, AddressableManager.GetRefCountByKey("Lock"));
        first.DestroyNow();
        Assert.Equal(1, AddressableManager.GetRefCountByKey("Lock"));
        second.DestroyNow();
        // The last thing has already given up its reference, so there is nothing left to release
        // and the answer is false.
        Assert.Equal((0, false), (AddressableManager.GetRefCountByKey("Lock"), AddressableManager.Release("Lock")));
    });

    [Fact]
    public void One_thing_of_a_kind_is_made_once() => Fresh.Start(static () =>
    {
        Begin();
        var cache = new Node("caches").Add<CacheRootC>();
        var given = new List<Node?>();
        for (int i = 0; i < 2; i++) cache.CreateObjByGlobals("Lock", given.Add);
        // The second request gets the same node, and it is handed over hidden.
        Assert.True(given[0] && given[0] == given[1] && !given[0]!.IsShown);

        // The cache must not hand out a destroyed node, so the next request makes a living one.
        given[0]!.DestroyNow();
        cache.CreateObjByGlobals("Lock", given.Add);
        Assert.True(given[2]);
    });

    [Fact]
    public void Trees_are_measured_and_sorted_as_one() => Fresh.Start(static () =>
    {
        Begin();
        var root = new Node();
        int[] orders = [-2, 0, 3];
        var sprites = orders.Select(order => { var sprite = new Node("part", root).Add<Sprite>(); sprite.Order = order; return sprite; }).ToArray();
        // All orders move by the same amount, so the lowest becomes 1 and the gaps stay: -2, 0, 3
        // become 1, 3, 6.
        Globals.SetSortingLayerOnAll(root, "Flying Objects", SortOrderTransferTypeID.RemapTo1AsMinimum);
        Assert.Equal([1, 3, 6], sprites.Select(sprite => sprite.Order));
        // The order is turned into depth: the third sprite goes from order 6 to order 0 and lies
        // at Z -3.
        Globals.SetSortingLayerOnAll(root, "World UI", SortOrderTransferTypeID.CollapseToZ);
        Assert.Equal((Layer.WorldUI, 0, -3f), (sprites[2].Layer, sprites[2].Order, sprites[2].Node.WorldPosition.Z));
    });
}
