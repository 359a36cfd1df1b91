/*
 * Keeps IsShown in step with the switches above and wakes or puts to sleep the components
 * concerned. A change first marks the tree, then tells the components from a list taken
 * beforehand, so that callbacks may change the tree meanwhile. End hides the node, tells
 * Destroyed, takes it from its siblings and marks everything below destroyed, in that order.
 */
namespace Nimbrook.Engine;

/// <summary>Who is shown, and who is told of it.</summary>
public sealed partial class Node
{
    /// <summary>
    /// More than one, as a callback can switch another node while a list is still being walked.
    /// </summary>
    static readonly Stack<List<Component>> spareLists = [];

    bool isOn = true;

    /// <summary>Its own and all its parents' switches are on.</summary>
    public bool IsShown { get; private set; }

    /// <summary>Its own switch.</summary>
    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value) return;

            isOn = value;
            ShowOrHide();
        }
    }

    void ShowOrHide()
    {
        bool show = isOn && !IsDestroyed && ((object?)Parent != null ? Parent.IsShown : (object?)scene != null);
        // Under a hidden parent the switch changes nothing yet.
        if (show == IsShown) return;

        var told = spareLists.TryPop(out var spare) ? spare : [];
        Mark(show, told);                    // first all, so that each finds the others as they are now
        StructureVersion++;
        foreach (var component in told)
            if (show) component.Wake();
            else component.FallAsleep(withNode: true);
        GiveBack(told);
    }

    void Mark(bool show, List<Component> told)
    {
        IsShown = show;
        told.AddRange(components);
        // A child that is switched off was hidden before and stays so, with all below it.
        foreach (var child in children)
            if (child.isOn) child.Mark(show, told);
    }

    private protected override void End()
    {
        // A callback told further down may destroy the node again.
        if (isLeaving) return;

        isLeaving = true;
        isOn = false;
        ShowOrHide();
        var told = spareLists.TryPop(out var spare) ? spare : [];
        // Takes in the children that are switched off, which Mark passes over.
        Collect(told);
        foreach (var component in told) component.TellDestroyed();
        GiveBack(told);

        Siblings?.Remove(this);
        MarkDestroyed();
        StructureVersion++;
    }

    bool isLeaving;

    void Collect(List<Component> into)
    {
        into.AddRange(components);
        foreach (var child in children) child.Collect(into);
    }

    void MarkDestroyed()
    {
        IsDestroyed = true;
        foreach (var component in components) component.MarkDestroyed();
        foreach (var child in children) child.MarkDestroyed();
    }

    static void GiveBack(List<Component> list)
    {
        // Emptied first, or a spare list would keep destroyed components in memory.
        list.Clear();
        spareLists.Push(list);
    }
}
