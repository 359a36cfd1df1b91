/*
 * Tells whether the instance is there by reading it as a bool.
 */
namespace Brevin;

public partial class Singleton<T>
{
    public static bool IsInstantiated => instance;
}
