namespace CorvaneGames.Module.Services.GameBackend;

public partial interface IGameBackendService
{
    void RemoveModule<T>() where T : IGameBackendServiceModule;
}

public partial class GameBackendService
{
    /// <summary>It is not destroyed: whoever holds it may go on.</summary>
    public void RemoveModule<T>() where T : IGameBackendServiceModule => gbsModuleMap.Remove(typeof(T));
}
