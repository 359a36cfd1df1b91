using System.Reflection;

namespace Brevin;

/// <summary>
/// Finds the controls that lessons name: a button of the HUD, such as "btn_Home_ChooseLevel"; a field of an open panel or of the main panel,
/// with a number for one of a list; else a path below the root of the interface.
/// </summary>
public static class InterfaceControls
{
    /// <param name="parent">With it the number counts its children, and the name is a path below that child.</param>
    public static Node? Find(string parent, string name, int number)
    {
        if (parent == "") return Named(name, number);
        if (Named(parent, -1) is not { } above) return number < 0 ? Named(name, number) : null;
        if (number < 0 || number >= above.Children.Count) return above.Child(name);

        return name == "" ? above.Children[number] : above.Children[number].Child(name);
    }

    static Node? Named(string name, int number)
    {
        if (name == "" || !UIManager.Instance) return null;
        if (UIPanel_MainPanel.Current?.Button(name) is { } button) return button;

        IEnumerable<UIBase?> panels = [.. UIManager.Instance.GetAllShowingUI(), UIPanel_MainPanel.Current];
        foreach (var panel in panels)
            if (panel && panel.GetType().GetField(name, BindingFlags.Instance | BindingFlags.Public) is { } field && NodeOf(field.GetValue(panel), number) is { } node) return node;
        return UIManager.Instance.Node.Child(name);
    }

    static Node? NodeOf(object? value, int number) => value switch
    {
        Node node => node.Alive(),
        Component component => component.Alive()?.Node,
        System.Collections.IList list when number >= 0 && number < list.Count => NodeOf(list[number], -1),
        _ => null,
    };
}
