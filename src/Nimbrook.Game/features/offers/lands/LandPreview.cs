namespace Nimbrook;

/// <summary>Rich land as it lies under its mist, small enough for a panel.</summary>
public sealed class LandPreview : Component
{
    Node? land;

    internal static Component_FogArea? MistOver(ExLandC.Land land) =>
        Game.InHomeCampArea || Game.InDemonIsland ? Board.Instance.m_fogMap?.FogAreas.Values.FirstOrDefault(area => area.m_fogGoal?.GoalType == land.Goal) : null;

    /// <summary>Away from it the place stays empty.</summary>
    internal void Show(ExLandC.Land shown)
    {
        land.Alive()?.Destroy();
        if (MistOver(shown) is not { } mist) return;

        land = Board.Instance.PictureUnder(mist.m_fogGroup);
        Globals.SetSortingLayerOnAll(land, "Default", SortOrderTransferTypeID.CollapseToZ);
        Globals.SetLayerOnAll(land, Node.Group);
        var bounds = Globals.GetUITotalBounds(land);            // in the world: the panel may be tiny just now
        land.Attach(Node, keepWorld: false);
        var room = Node.Get<Widget>()!.Size;
        float scale = MathF.Min(room.X / bounds.Size.X, room.Y / bounds.Size.Y);
        land.Scale = new(scale, scale, 1);
        land.Position = new(-scale * bounds.Center.X, -scale * bounds.Center.Y, 0);
    }
}
