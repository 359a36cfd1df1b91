/*
 * Checks how objects get their numbers and how they enter and leave the static lists of
 * DrawnObject. SetGuid comes before AddToCategoryLists, and RemoveFromCategoryLists must undo all
 * that the two have entered.
 */
using Xunit;

namespace Nimbrook.Tests;

public class IdentityTests
{
    [Fact]
    public void No_two_objects_have_the_same_number() => Fresh.Start(static () =>
    {
        // Lets one more object join; 0 means a new one, anything else a number from a save.
        ulong Join(ulong saved)
        {
            var thing = DrawnBoard.Thing("a");
            (thing.m_guid, thing.LoadedFromSave) = (saved, saved != 0);
            thing.SetGuid();
            thing.AddToCategoryLists();
            return thing.m_guid;
        }
        // Saved numbers 5 and 9 are kept. The next new object gets 10, above the highest so far,
        // and the second 5 is already taken, so it becomes 11.
        Assert.Equal([1, 2, 5, 9, 10, 11], new ulong[] { Join(0), Join(0), Join(5), Join(9), Join(0), Join(5) });
        Assert.Equal(6, DrawnObject.GetDefObject("a")!.Count);
    });

    [Fact]
    public void An_object_leaves_the_lists_that_it_joined() => Fresh.Start(static () =>
    {
        var ghost = DrawnBoard.Thing("ghost");
        (ghost.Definition!.RequiresCellPlacement, ghost.Definition.Stealable, ghost.Definition.DragonBreakable) = (false, true, true);
        ghost.Definition.Categories = [CategoryID.Eggs, CategoryID.Nests];
        ghost.SetGuid();
        ghost.AddToCategoryLists();
        var lists = new[] { DrawnObject.OffGridObjects, DrawnObject.Stealables, DrawnObject.LivingDragonBreakables, DrawnObject.CategoryObjects[CategoryID.Nests], DrawnObject.GetDefObject("ghost")! };
        Assert.All(lists, list => Assert.Equal([ghost], list));

        // The new kind has none of the flags and categories set above. Leaving must therefore go
        // by what was joined, not by the present definition, or the ghost would stay behind in
        // these lists.
        ghost.Definition = DrawnBoard.Thing("a").Definition;   // stands in for another kind
        ghost.RemoveFromCategoryLists();
        Assert.All(lists, Assert.Empty);
        Assert.Empty(DrawnObject.GuidMap);
    });
}
