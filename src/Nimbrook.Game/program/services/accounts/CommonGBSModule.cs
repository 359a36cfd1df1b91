namespace CorvaneGames.Module.Services.GameBackend;

/// <summary>General questions to the backend. The payload comes back with the answer, so that a caller can tell his questions apart.</summary>
public partial interface ICommonRemoteAdapter
{
}

public sealed partial class CommonGBSModule() : AbstractGameBackendServiceModule<ICommonRemoteAdapter>("Common"), ICommonRemoteAdapter
{
    protected override ICommonRemoteAdapter ChooseAdapter(bool isGameSparks) => isGameSparks ? new GameSparksCommonRemoteAdapter() : new MockCommonRemoteAdapter();
}

/// <summary>Nobody is asked, so no answer ever comes: callers must not wait for one.</summary>
sealed partial class GameSparksCommonRemoteAdapter : ICommonRemoteAdapter
{
}

sealed partial class MockCommonRemoteAdapter : ICommonRemoteAdapter
{
}
