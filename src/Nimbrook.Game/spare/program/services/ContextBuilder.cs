/*
 * Fills the shared Context with settings through chained calls. BeginContext makes a context and
 * returns a data builder bound to its name, and EndContext leads back to the outer builder for the
 * next one. Values go into Context at once, so there is no closing build step. ContextInitializer
 * runs such a chain for the starting settings of the services.
 */
using CorvaneGames.Module.Services.GameBackend;

namespace Nimbrook;

/// <summary>Writes contexts one after the other.</summary>
public sealed class ContextBuilder
{
    public static ContextBuilder Create() => new();

    public ContextDataBuilder BeginContext(string contextName)
    {
        // A context of that name that already exists keeps its values.
        Context.GetInstance().CreateContext(contextName);
        return new(this, contextName);
    }
}

public sealed class ContextDataBuilder(ContextBuilder builder, string contextName)
{
    /// <summary>
    /// By default a value already there wins, and the new one is dropped without a sign.
    /// </summary>
    public ContextDataBuilder PutData(string dataKey, object? value, bool updateIfExists = false)
    {
        Context.GetInstance().PutData(contextName, dataKey, value, updateIfExists);
        return this;
    }

    public ContextBuilder EndContext() => builder;

    public ContextDataBuilder RemoveData(string dataKey)
    {
        Context.GetInstance().RemoveData(contextName, dataKey);
        return this;
    }
}

public static class ContextInitializer
{
    /// <summary>
    /// On a second run the earlier contexts keep the values they have, but the last two settings go
    /// back to false and true, even if changed in between.
    /// </summary>
    public static void Initialize() => ContextBuilder.Create()
        .BeginContext(GameBackendServiceConsts.Context.NAME)
            .PutData(GameBackendServiceConsts.Context.KEY__USED_ADAPTER, GameBackendServiceConsts.Adapter.GAMESPARKS)
            .PutData(GameBackendServiceConsts.Context.KEY__ENABLED_MODULES, new[] { typeof(PersistencyGBSModule) })
            .EndContext()
        .BeginContext("AnalyticsService")
            .PutData("ApplicationId", QmServices.AppID)
            .PutData("PayloadExtras", new Dictionary<string, Func<string>>())
            .EndContext()
        .BeginContext("GDPRClientService")
            .PutData("GDPRSkipConsentApproval", false)
            .PutData("RollbackTimeScaleValue", 1f)
            .EndContext()
        .BeginContext("ctx/crmservice")
            .EndContext()
        .BeginContext(OvConsts.SETTINGS__CONTEXT_KEY)
            .PutData(OvConsts.SETTINGS__KEY__IAP_ACTIVE_ITEMS_FILTER_ENABLED, false, updateIfExists: true)
            .PutData(OvConsts.SETTINGS__KEY__REWARDED_VIDEO_ENABLED, true, updateIfExists: true)
            .EndContext();
}
