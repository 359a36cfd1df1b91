/*
 * Recycles all cells when the scene changes, and does nothing while there is no cell pool.
 */
namespace Nimbrook;

public partial class UPoolCache
{
    public void SceneChangeCleanup() => cells?.RecycleAll();
}
