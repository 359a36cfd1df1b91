/*
 * Puts one material on all sprites of a tree, either as shared or as instanced, and returns an
 * earlier one.
 */
namespace Nimbrook;

public enum MaterialTypeID { SharedMaterial, InstancedMaterial }

public partial class Globals
{
    /// <summary>Returns the material that was there before, to give it back later.</summary>
    public static Material? SetMaterialOnAll(Node replaceOn, Material targetMaterial, MaterialTypeID materialTypeToReturn, MaterialTypeID materialTypeToSet)
    {
        var sprites = new List<Sprite>();
        // Hidden sprites are included, so they already wear the material when shown.
        replaceOn.AllBelow(sprites, hidden: true);
        if (sprites.Count == 0) return null;

        // Must be read before the loop replaces it; the first sprite speaks for all.
        var before = materialTypeToReturn == MaterialTypeID.InstancedMaterial ? sprites[0].Material : sprites[0].SharedMaterial;
        foreach (var sprite in sprites)
        {
            if (materialTypeToSet == MaterialTypeID.InstancedMaterial) sprite.Material = targetMaterial;
            else sprite.SharedMaterial = targetMaterial;
        }
        return before;
    }
}
