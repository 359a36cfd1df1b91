namespace Nimbrook;

/// <summary>What is told when it comes into a pool, out of it and back.</summary>
public interface IPoolCacheObject
{
    void OnCacheInit();
    void OnCacheReuse();
    void OnCacheRecycle();
}
