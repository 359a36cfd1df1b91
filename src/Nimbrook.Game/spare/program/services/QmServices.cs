using CorvaneGames.Module.Services.GameBackend;

namespace Nimbrook;

public static partial class QmServices
{
    public static IGameBackendService? GetGameBackendService() => ServiceLocator.Instance.GetService<IGameBackendService>();
}
