namespace Nimbrook;

public static class GameObjectExtension
{
    /// <summary>
    /// Collects components in the order of the tree. One check says what is taken, the other where to go on; that one is asked with
    /// null where a node has no such component.
    /// </summary>
    public static void GetComponentsInChildrenByRecursion<T>(
        this Node obj, List<T> saveList, bool includeSelf, Func<T, bool>? addToListCheckFunc = null, Func<T?, bool>? goOnRecursionCheckFunc = null) where T : Component
    {
        if (includeSelf && !Take(obj)) return;

        foreach (var child in obj.Children)
            if (includeSelf || Take(child)) child.GetComponentsInChildrenByRecursion(saveList, includeSelf, addToListCheckFunc, goOnRecursionCheckFunc);

        bool Take(Node node)
        {
            var component = node.Get<T>().Alive();
            if (component && addToListCheckFunc?.Invoke(component) != false) saveList.Add(component);
            return goOnRecursionCheckFunc?.Invoke(component) != false;
        }
    }
}
