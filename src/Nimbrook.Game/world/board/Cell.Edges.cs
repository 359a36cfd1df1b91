namespace Nimbrook;

// The edges of the land: a wall of rock where nothing lies in front of it, and tufts over its open sides.
public sealed partial class Cell
{
    // From the template. Without a place for the wall the cell has none.
    public Node? VerticalFaceLocator;
    public Template? VerticalFacePrefabOverride;
    public Node[] TuftLocators = [];                    // up, right, down, left, as the templates below
    public Template[] TuftPrefabs = [];

    Node? m_wall;
    readonly Node?[] m_tufts = new Node?[4];

    /// <summary>For the neighbours that it has now.</summary>
    public void InitWallsAndTufts()
    {
        if (VerticalFaceLocator) ShowEdge(ref m_wall, m_left == null || m_down == null, VerticalFaceLocator, VerticalFacePrefabOverride, "CellSide_BrownRock");
        if (TuftLocators.Length == 0 || TuftPrefabs.Length == 0) return;
        if (TuftLocators.Length != 4 || TuftPrefabs.Length != 4)
        {
            GuiManager.ErrorMessage($"Cell has wrong number of tuft locators or tuft prefabs. Check the cell: {Node.Name}");
            return;
        }

        for (int side = 0; side < 4; side++)
        {
            var neighbor = side switch { 0 => m_up, 1 => m_right, 2 => m_down, _ => m_left };
            ShowEdge(ref m_tufts[side], neighbor == null, TuftLocators[side], TuftPrefabs[side], "");
        }
        DeathComponent.Alive()?.RefreshLook();
    }

    static void ShowEdge(ref Node? edge, bool show, Node place, Template? template, string otherwise)
    {
        if (edge) edge.IsOn = show;
        else if (show) edge = (template ? template : Assets.Get<Template>(otherwise)).Alive()?.Create(place);
    }
}
