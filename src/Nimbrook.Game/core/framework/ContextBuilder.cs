/*
 * Fills the shared Context through a chain of calls. BeginContext creates a named context and
 * returns a data builder bound to that name; EndContext returns the outer builder, so that the
 * next context can follow. Nothing is collected on the way: each call acts on the Context
 * singleton at once. ContextInitializer uses the chain to enter the backend's adapter and modules,
 * then two settings.
 */
using CorvaneGames.Module.Services.GameBackend;

namespace Nimbrook;

/// <summary>Writes contexts one after the other.</summary>
public sealed class ContextBuilder
{
    public static ContextBuilder Create() => new();

    public ContextDataBuilder BeginContext(string contextName)
    {
        Context.GetInstance().CreateContext(contextName);
        return new(this, contextName);
    }
}

public sealed class ContextDataBuilder(ContextBuilder builder, string contextName)
{
    public ContextDataBuilder PutData(string dataKey, object? value, bool updateIfExists = false)
    {
        Context.GetInstance().PutData(contextName, dataKey, value, updateIfExists);
        return this;
    }

    public ContextDataBuilder RemoveData(string dataKey)
    {
        Context.GetInstance().RemoveData(contextName, dataKey);
        return this;
    }

    /// <summary>
    /// Commits nothing, since PutData and RemoveData have already acted; it only leads back to
    /// where another context can begin.
    /// </summary>
    public ContextBuilder EndContext() => builder;
}

public static class ContextInitializer
{
    public static void Initialize() => ContextBuilder.Create()
        .BeginContext(GameBackendServiceConsts.Context.NAME)
            .PutData(GameBackendServiceConsts.Context.KEY__USED_ADAPTER, GameBackendServiceConsts.Adapter.GAMESPARKS)
            .PutData(GameBackendServiceConsts.Context.KEY__ENABLED_MODULES, new[] { typeof(PersistencyGBSModule), typeof(LiveEventGBSModule) })
            .EndContext()
        .BeginContext(OvConsts.SETTINGS__CONTEXT_KEY)
            .PutData("sttg/iapitemfilterenabled", false, updateIfExists: true)
            .PutData("sttg/rewardedenabled", true, updateIfExists: true)
            .EndContext();
}
