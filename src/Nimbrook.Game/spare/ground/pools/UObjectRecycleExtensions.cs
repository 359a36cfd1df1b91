/*
 * Static shortcuts that pass each call on to the shared Recycler; a component stands for its node,
 * which is what gets recycled.
 */
namespace Nimbrook;

public static partial class UObjectRecycleExtensions
{
    public static Template? GetStartupPrefab(int idx) => Recycler.GetStartupPoolPrefab(idx);

    public static void Deactivate(Node createObj) => Recycler.Deactivate(createObj);
    public static void Deactivate(Component createObj) => Recycler.Deactivate(createObj.Node);

    public static void CreatePool(Template prefab, int startCapcity = 0) => Recycler.CreatePool(prefab, startCapcity);
}
