using CorvaneGames.Module.Services.GameBackend;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>How services find each other, and what becomes of the others when one fails.</summary>
public class ServiceTests
{
    interface IFirst { }
    sealed class First : AbstractService, IService, IFirst
    {
        public void Awake() { }
        public void Start() { }
        public void Destroy() { }
    }

    sealed class Second : AbstractService, IService
    {
        [ServiceDependency(typeof(IFirst))] public First? first = null;

        public void Awake() => Assert.NotNull(first);
        public void Start() => Assert.False(ServiceLocator.Instance.HasService(typeof(Second)));   // it finds only those before it
        public void Destroy() { }
    }

    [Fact]
    public void A_service_is_given_those_it_needs_or_is_refused() => Fresh.Start(static () =>
    {
        var second = new Second();
        var refused = Assert.Throws<QmException>(() => ServiceLocator.Instance.BootService(typeof(Second), second));
        Assert.Equal(QmCoreErrors.SERVICE_DEPENDENCY_NOT_INITIALIZED_OR_NOT_FOUND, refused.ErrorCode);
        Assert.Contains(nameof(IFirst), refused.Message);
        Assert.False(ServiceLocator.Instance.HasService(typeof(Second)));

        ServiceLocator.Instance.LoadServices((typeof(IFirst), new First()), (typeof(Second), second), (typeof(IFirst), new First()));
        Assert.Same(ServiceLocator.Instance.GetService<IFirst>(), second.first);
        Assert.Equal(EnumServiceStatus.STARTED, second.Status);
    });

    [Fact]
    public void News_reach_all_who_listen_now() => Fresh.Start(static () =>
    {
        var heard = new List<string>();
        string? leaving = null;
        EventDispatcher.AddEventListener("day", (_, _) => heard.Add("first"));
        leaving = EventDispatcher.AddEventListener("day", (_, _) => heard.Add("left before"));
        EventDispatcher.AddEventListener("day", (_, _) => throw new InvalidOperationException("broken"));
        EventDispatcher.AddEventListener("day", (_, _) => { heard.Add("once"); EventDispatcher.RemoveEventListener("day", leaving!); }, dispatchOnce: true);
        EventDispatcher.DispatchEvent("day");
        EventDispatcher.DispatchEvent("day");
        Assert.Equal(["once", "first", "first"], heard);
    });

    [Theory]
    [InlineData("Gamesparks", false, "Song", 1594915200)]
    [InlineData("Mock", true, "", 0)]
    public void The_backend_follows_its_context(string adapter, bool isAvailable, string liveEvent, long end) =>
        Fresh.Start(adapter, isAvailable, end, liveEvent, static (adapter, isAvailable, end, liveEvent) =>
        {
            ContextInitializer.Initialize();
            Context.GetInstance().PutData(GameBackendServiceConsts.Context.NAME, GameBackendServiceConsts.Context.KEY__USED_ADAPTER, adapter, updateIfExists: true);
            Context.GetInstance().PutData(GameBackendServiceConsts.Context.NAME, GameBackendServiceConsts.Context.KEY__ENABLED_MODULES, new[] { typeof(PersistencyGBSModule), typeof(LiveEventGBSModule) }, updateIfExists: true);
            ServiceLocator.Instance.LoadServices((typeof(IGameBackendService), new GameBackendService()));
            var service = ServiceLocator.Instance.GetService<IGameBackendService>()!;
            Assert.Equal((true, isAvailable), (service.IsAuthenticated, service.IsAvailable));

            LiveEventRO? found = null;
            RemoteCfgC.Instance.RequestSuccess(new() { ["live_event"] = new Dictionary<string, object?> { ["ID"] = liveEvent, ["EndDateTimestamp"] = end } });
            if (liveEvent != "") GameBackend.LiveEventModule!.GetActiveLiveEvent(active => found = active, null);
            Assert.Equal((liveEvent, end), (found?.ID ?? "", found?.EndDateTimestamp ?? 0));

            string? stored = null;
            GameBackend.PersistencyModule!.Namespace = "camp";
            GameBackend.PersistencyModule.SetData("name", "Brook", null, null, null);
            GameBackend.PersistencyModule.GetData("camp_name", (_, value) => stored = value, null);
            Assert.Equal(service.IsAvailable ? "Brook" : null, stored);

            string refusal = "";
            var persistency = GameBackend.PersistencyModule;
            ServiceLocator.Instance.Destroy();
            persistency.GetData("name", static (_, _) => Assert.Fail("nobody is there"), error => refusal = error.Message);
            Assert.Equal("Persistency module adapter is not set.", refusal);
        });

    [Theory]
    [InlineData("""[{"start_time":5,"end_time":9,"message":{"a":{"title":"Old"},"b":{"title":"Rest day","msg":"Back at noon"}}}]""", 1, "Rest day Back at noon")]
    [InlineData("\"[{\\\"message\\\":{\\\"a\\\":{\\\"title\\\":\\\"As text\\\"}}}]\"", 1, "As text ")]
    [InlineData("""[{"start_time":5}]""", 1, "")]      // one without words is left out
    [InlineData("7", -1, "")]
    public void Notices_of_the_backend_are_understood(string notices, int state, string said) => Fresh.Start(notices, state, said, static (notices, state, said) =>
    {
        CloudFuncC.OnCloudFunctionCallBack(CloudFuncC.FuncName.Api_SeverNotice, $$$"""{"code":1,"data":{"server_active":true,"notices":{{{notices}}}}}""");
        Assert.Equal(($"{state}", said), ($"{ServerNoticeC.Instance.GetNoticeStateSuccess()}", string.Concat(ServerNoticeC.Instance.Notice.Select(static notice => $"{notice.Msg.Title} {notice.Msg.Msg}"))));
        Assert.True(ServerNoticeC.Instance.IsServerValid);
    });
}
