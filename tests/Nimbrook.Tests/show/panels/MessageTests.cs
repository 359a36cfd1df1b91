using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class MessageTests
{
    [Fact]
    public void News_reach_everybody_who_is_still_there() => Fresh.Start(static () =>
    {
        using var stage = new PanelStage();
        var told = new List<string>();
        var leaver = new Listener(() => told.Add("leaver"));
        Listener[] all = [new(() => MsgFacade.RemoveMediator(leaver)), new(static () => throw new InvalidOperationException("deaf")), leaver, new(() => told.Add("last"))];
        foreach (var one in all) MsgFacade.RegistorMediator(one);
        MsgFacade.RegistorMediator(all[3]);
        MsgFacade.SendMsg(MsgType.UpdateDailyRewardItemState, 3);
        Assert.Equal(["last"], told);
    });

    sealed class Listener(Action hear) : MsgMediator
    {
        public void HandleMsg(MsgType msgId, object? data) => hear();
    }
}
