namespace Nimbrook;

/// <summary>A bubble over the clouds that shows what lies under them. It goes when they do.</summary>
public sealed class ItemTip : Component
{
    const string Template = "ItemTip", Flag = "Tip";
    const float Size = 0.62f;

    static readonly List<ItemTip> tips = [];

    public Sprite InnerSprite = null!;                      // from the template

    (int X, int Y) place;

    /// <summary>For the places that the map has marked.</summary>
    public static void ShowItemTipsUnderFog()
    {
        tips.Clear();
        var map = Board.Instance.m_mapData!;
        for (int x = 0; x < map.m_widthInCells; x++)
            for (int y = 0; y < map.m_heightInCells; y++)
                if (map.Flag[x][y]?.flag == Flag && Board.Instance.m_fogMap!.FoggedAt(x, y) && map.Entities[x][y] is { IsFiller: false, PrefabName: { } thing }) CreateItemTip(thing, x, y);
    }

    static void CreateItemTip(string thing, int x, int y)
    {
        if (DrawnObject.Make(Template) is not { } made || made.Node.Get<ItemTip>() is not { } tip) return;

        tip.place = (x, y);
        tip.InnerSprite.ShowFitted(PrefabDB.PictureOf(thing), Size, grows: true);
        made.SetRootPosition(Board.MapGridToWorld(x + 0.5f, y + 0.5f));
        made.Initialize();
        tips.Add(tip);
    }

    public static void RefreshAllTips()
    {
        foreach (var tip in tips.ToArray())
        {
            if (tip.Alive() is { } shown && Board.Instance.m_fogMap!.FoggedAt(shown.place.X, shown.place.Y)) continue;

            tips.Remove(tip);
            tip.Alive()?.Node.Get<DrawnObject>().Alive()?.DestroyDrawnObject_Immediate();
        }
    }
}
