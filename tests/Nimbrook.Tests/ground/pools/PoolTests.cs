/*
 * Checks the two kinds of singleton and the pool of nodes, mainly what each gives after its thing
 * was destroyed or returned.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class PoolTests
{
    sealed class Lamp : Singleton<Lamp>;
    sealed class Bell : Brevin.Singleton<Bell>;

    [Fact]
    public void The_last_one_created_is_the_one() => Fresh.Start(static () =>
    {
        Assert.False(Lamp.Exists);
        new Node().Add<Lamp>();
        var second = new Node().Add<Lamp>();
        Assert.Same(second, Lamp.Instance);
        // The first lamp still lives, but it doesn't take over again.
        second.DestroyNow();
        Assert.False(Lamp.Exists);

        // This kind makes its own instance on the first call, yet makes no second one after that
        // was destroyed.
        var bell = Bell.GetInstance()!;
        Assert.Same(bell, Bell.GetInstance());
        bell.Node.DestroyNow();
        Assert.True(Bell.GetInstance() == null);
    });

    [Fact]
    public void Things_of_a_pool_are_used_again() => Fresh.Start(static () =>
    {
        var pool = new ObjectPool(new Node("waiting"), new Node("bar"), countInit: 1);
        var first = pool.Request();
        // The pool starts with one node, so this request has to make another.
        var second = pool.Request();
        Assert.True(first.IsOn && second.IsOn && first != second);

        pool.Return(first);
        Assert.False(first.IsOn);
        Assert.Same(first, pool.Request());
    });
}
