/*
 * Swaps an object for one of another kind at the same centre. The public methods check and wrap,
 * and ReplaceWith does the work in one step: it makes the new object, notes the place, destroys
 * the old one, then seats and initializes the new one. Both animations run on afterwards, the old
 * one's on a lookalike, so the board has already changed while they play.
 */
namespace Nimbrook;

// One thing becomes another on the same place. The old one shrinks away, and the new one grows out of its light.
public partial class DrawnObject
{
    const float SecondsUntilOldShrinks = 0.25f, SecondsToShrinkOld = 0.25f;
    const float SecondsUntilNewGrows = 0.47f, SecondsToGrowNew = 0.5f;

    public bool m_justBuilt;                            // it stands where it was built

    public bool IsCanReplaceWith(string prefabName) =>
        !Dead && !InFog && Definition != null && MatchObjectDefinition.TryGetValue(prefabName, out var def) && Definition.IsRepaceSize(def);

    /// <summary>Only by a kind of the same size.</summary>
    public Task<DrawnObject?> DestroyAndReplaceWith(string prefabName) =>
        !Dead && !InFog && MatchObjectDefinition.TryGetValue(prefabName, out var def) && def.IsSameSize(Definition!) ? DestroyAndReplaceWith(def, false) : Task.FromResult<DrawnObject?>(null);

    /// <summary>The new object on the same place, or null, and then the old one stays.</summary>
    public Task<DrawnObject?> DestroyAndReplaceWith(MatchObjectDefinition definitionOfObjectToCreate, bool wasConstructed, bool forceReplace = false) =>
        Task.FromResult(ReplaceWith(definitionOfObjectToCreate, wasConstructed, forceReplace));

    DrawnObject? ReplaceWith(MatchObjectDefinition def, bool wasConstructed, bool forceReplace)
    {
        // Each side is compared by itself, so a 2 by 1 thing cannot become a 1 by 2 one without
        // force, though both cover two cells.
        if (!forceReplace && (def.WidthInTiles > Definition!.WidthInTiles || def.HeightInTiles > Definition.HeightInTiles))
        {
            Log.Error($"{this} cannot become {def}, which is larger");
            return null;
        }
        // Made before anything is destroyed, so that a failure here leaves the old object
        // untouched.
        if (Make(def.PrefabName) is not { } made) return null;

        // Read while the old object still has its cells. A target cell goes first, so something on
        // its way is replaced where it was going.
        var place = m_targetMetaCell ?? m_metaCell;
        var center = place?.Center ?? Position2D;
        if (place is null || !def.IsSameSize(Definition!)) place = Board.Instance.GetMetaCell_CenteredOn(center.X, center.Y, def.WidthInTiles, def.HeightInTiles);
        bool growsOutOfOld = !HasCategory(CategoryID.chest);
        // Must come before the destroying, since the likeness takes its position from the old
        // root.
        if (growsOutOfOld) ShowShrinkingAway();
        DestroyDrawnObject(DeathReasonID.Replaced);

        made.m_justBuilt = wasConstructed;
        made.SetRootPosition(def.RequiresCellPlacement && place is not null ? place.Center : center);
        if (def.RequiresCellPlacement && place is not null) made.OccupyMetaCell(place);
        made.Initialize();
        if (growsOutOfOld) made.ShowGrowing();
        else ObjectAnim.PlayNewObjectAppear(made);
        return made;
    }

    /// <summary>Only its likeness: the object itself is gone.</summary>
    void ShowShrinkingAway()
    {
        if (MakeLookalike(Definition!.PrefabName, removeParticleSystems: true).Alive()?.m_root is not { } likeness) return;

        likeness.WorldPosition = m_root!.WorldPosition;
        Tween.Scale(likeness, Vector3.Zero, SecondsToShrinkOld).After(SecondsUntilOldShrinks).Then(() => likeness.Destroy());
    }

    /// <summary>
    /// The old likeness shrinks from 0.25 to 0.5 seconds and the new object grows from 0.47 to
    /// 0.97, so they overlap by 0.03.
    /// </summary>
    void ShowGrowing()
    {
        Node.Scale = Vector3.Zero;
        Tween.Scale(Node, m_restingScale, SecondsToGrowNew).After(SecondsUntilNewGrows);
        Globals.Instance.WaitThenDo(SecondsUntilNewGrows, () =>
        {
            // The object may have been destroyed during the wait, and then neither light nor sound
            // may follow.
            if (IsDestroyed) return;

            MergeBlossom.Open(this);
            PlayMatchCreatedSound();
        }, abortIfSceneChanges: true);
    }
}
