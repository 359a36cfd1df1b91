/*
 * Keeps switched-off nodes under a container and lends them out through a queue. Request switches
 * a node on and Return switches it off and queues it again; a borrowed node stays under the
 * container until its user attaches it elsewhere. Hand each node back only once, or the queue
 * holds it twice.
 */
namespace Nimbrook;

/// <summary>Copies of one node. The one that has waited longest is taken first.</summary>
public sealed class ObjectPool
{
    readonly Node container;
    readonly Func<Node> make;
    readonly Queue<Node> objectsFree = [];

    public ObjectPool(Node container, Node prefab, int countInit) : this(container, () => prefab.Copy(), countInit) { }
    public ObjectPool(Node container, Template prefab, int countInit) : this(container, () => prefab.Create(), countInit) { }

    ObjectPool(Node container, Func<Node> make, int countInit)
    {
        (this.container, this.make) = (container, make);
        for (int i = 0; i < countInit; i++) Return(make());
    }

    public Node Request()
    {
        while (objectsFree.TryPeek(out var first) && !first) objectsFree.Dequeue();      // gone with a scene
        // A new copy goes through Return as well, so it gets the container as parent like the
        // others.
        if (objectsFree.Count == 0) Return(make());
        var node = objectsFree.Dequeue();
        node.IsOn = true;
        return node;
    }

    public T Request<T>() where T : Component => Request().Get<T>()!;

    public void Return(Node go)
    {
        objectsFree.Enqueue(go);
        go.Attach(container);
        go.IsOn = false;
    }
}
