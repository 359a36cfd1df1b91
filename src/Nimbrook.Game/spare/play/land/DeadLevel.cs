/*
 * Finds the materials that things wear on dead land of this level. Both static methods end in
 * Hush, which is given the sprite's normal shared material, and UsesMaterial recognises results by
 * looking through the values of hushed and dry.
 */
namespace Nimbrook;

public partial record DeadLevel
{
    /// <summary>How plain things look here.</summary>
    public Material SharedDefaultMaterial => Hush(HSV.HSV_Material);

    /// <summary>Whether it was made for this level.</summary>
    public bool UsesMaterial(Material mat) => hushed.ContainsValue(mat) || dry.ContainsValue(mat);

    public static Material GetSharedMaterialForSpriteAtDeadLevel(Sprite normalRendererForThisSprite, DeadLevel level) => level.Hush(normalRendererForThisSprite.SharedMaterial);
    /// <summary>
    /// Takes the sprite out of the mesh renderer, so both kinds of renderer share one path.
    /// </summary>
    public static Material GetSharedMaterialForSpriteMeshRenderAtDeadLevel(SpriteMeshRenderer normalRendererForThisSprite, DeadLevel level) =>
        GetSharedMaterialForSpriteAtDeadLevel(normalRendererForThisSprite.Renderer, level);
}
