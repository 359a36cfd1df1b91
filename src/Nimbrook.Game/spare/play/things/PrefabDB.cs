/*
 * Passes the template on to GetSpriteRendererFromPrefab, so both names give the same picture.
 */
namespace Nimbrook;

public static partial class PrefabDB
{
    public static Task<Picture?> GetSpriteMeshRendererFromPrefab(Template prefab) => GetSpriteRendererFromPrefab(prefab);
}
