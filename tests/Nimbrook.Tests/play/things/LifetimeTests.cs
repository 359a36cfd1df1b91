/*
 * Starts the death of an object whose death loot is another object, then inspects the save data
 * once a frame for 120 frames, expecting a single record throughout.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class LifetimeTests
{
    /// <summary>While the old thing shrinks away, a save has what comes in its place, and nothing twice afterwards.</summary>
    [Fact]
    public void What_turns_into_another_is_in_every_save() => Fresh.Start(static () =>
    {
        var board = MergeBoard.Of(3, 1);
        App.Settings = new MemoryStore();
        // With a default item and no other entry, the drop cannot be anything but Dreamflower_2.
        LootTable.Load(DrawnSheet.Of("Loot Table Name | Default Item\nLT_Wither | Dreamflower_2"));
        MatchObjectDefinition.Definitions["Dreamflower_1"]!._deathLootTableRef = new("LT_Wither");
        var old = board.Place("Dreamflower_1", 1, 0);
        var place = old.Position2D;
        Assert.True(old.TrySetToSetToDying(DeathReasonID.LifeTimedOut));
        for (int frame = 0; frame < 120; frame++)
        {
            // The first check runs before any frame, right after the death has begun.
            var saved = Assert.Single(DrawnObject.GetSaveDataForAllDrawnObjects());
            Assert.Equal(("Dreamflower_2", place.X), (saved.m_prefabName, saved.m_position.X));
            board.Frames();
        }
        Assert.True(old.IsDestroyed);
    });
}
