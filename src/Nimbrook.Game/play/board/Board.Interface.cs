namespace Nimbrook;

// Where widgets that belong to places of the board are put: meters, labels and floating texts.
public sealed partial class Board
{
    static Node? m_InWorldUIRoot, m_InWorldNearUIRoot, m_InOverWorldUIRoot;

    public static Node InWorldUIRoot => m_InWorldUIRoot ? m_InWorldUIRoot : m_InWorldUIRoot = MakeRoot("GUI_InWorldRoot");
    public static Node InWorldNearUI => m_InWorldNearUIRoot ? m_InWorldNearUIRoot : m_InWorldNearUIRoot = MakeRoot("GUI_InWorldNear");
    public static Node InOverWorldUI => m_InOverWorldUIRoot ? m_InOverWorldUIRoot : m_InOverWorldUIRoot = MakeRoot("GUI_OverWorldUI");

    static Node MakeRoot(string name)
    {
        var root = Instance.Node.Child(name);
        if (root != null) return root;

        root = new(name, Instance.Node);
        root.Add<Panel>();
        return root;
    }
}
