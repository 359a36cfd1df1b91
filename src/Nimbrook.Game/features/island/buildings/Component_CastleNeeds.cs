namespace Nimbrook;

/// <summary>
/// Over the site of a castle, also while its land still sleeps: the pieces that it takes. Those that are there are in colour, and the place of
/// the next one shines while one lies about.
/// </summary>
public sealed class Component_CastleNeeds : Component
{
    const string Template = "Prefabs/Vexa/DemonIslandUI/WorldUI_CastleNeeds";
    const float Higher = 0.05f, Size = 1.7f, SecondsToCome = 0.3f, SecondsToGo = 0.15f, PictureSize = 76, Faint = 0.8f;
    const float SecondsBetweenLooks = 0.25f;

    public List<Image> CastleAddCells = [];             // filled by the template
    public List<Node> checks = [], lights = [];
    public Node Sign = null!;

    BuildObject site = null!;
    float higher, sinceLook = SecondsBetweenLooks;
    int shown = -1;
    bool isLeaving;

    /// <summary>Null, and reported, without a template.</summary>
    public static Component_CastleNeeds? Over(BuildObject site)
    {
        if (site.SourceDefinition is not { } piece || PrefabDB.Find(Template).Alive()?.Create(Board.InWorldUIRoot) is not { } made) return null;

        var needs = made.Get<Component_CastleNeeds>()!;
        (needs.site, needs.higher) = (site, site.TopAboveRoot + Higher);
        foreach (var cell in needs.CastleAddCells) cell.ShowFitted(PrefabDB.PictureOf(piece.PrefabName), PictureSize);
        needs.Look();
        needs.Follow();
        made.Scale = Vector3.Zero;
        Tween.Scale(made, Component_ProgressMeter.k_VexatoWorldProgressMeterScale * new Vector3(Size, Size, 1), SecondsToCome).With(Ease.OutBack);
        return needs;
    }

    public Vector3 PlaceOf(int piece) => CastleAddCells[Math.Clamp(piece, 0, CastleAddCells.Count - 1)].Node.WorldPosition;

    /// <summary>What a castle needs, in words and pictures.</summary>
    public void OnClick()
    {
        if (site) UIPanel_Tip_CreatCastle.Open(site.Definition!);
    }

    public void Leave()
    {
        if (isLeaving) return;

        isLeaving = true;
        Tween.Stop(Node);
        Tween.Scale(Node, Vector3.Zero, SecondsToGo).With(Ease.InQuad).Then(() => Node.Destroy());
    }

    protected override void OnLateFrame()
    {
        if (!site)
        {
            Node.Destroy();
            return;
        }
        Follow();
        if ((sinceLook += Time.Delta) >= SecondsBetweenLooks || shown != site.LandedSources) Look();
    }

    void Look()
    {
        sinceLook = 0;
        bool isNextNear = site.IsCanSourceCollect && DrawnObject.GetDefObject(site.SourceDefinition!.PrefabName)?.Exists(static piece => piece is { Dead: false, InFog: false }) == true;
        for (int i = 0; i < CastleAddCells.Count; i++) lights[i].IsOn = isNextNear && i == site.CurentSourceCount;
        if (shown == site.LandedSources) return;

        if (shown >= 0 && site.LandedSources > shown) Tween.PunchScale(CastleAddCells[site.LandedSources - 1].Node, new(0.4f, 0.4f, 0), SecondsToCome);
        shown = site.LandedSources;
        for (int i = 0; i < CastleAddCells.Count; i++)
        {
            bool isThere = i < shown;
            CastleAddCells[i].Material.Saturation = isThere ? 1 : 0;
            CastleAddCells[i].Alpha = isThere ? 1 : Faint;
            checks[i].IsOn = isThere;
        }
    }

    void Follow()
    {
        bool isSeen = !site.InFog && site.Idle && !MasterObjectMover.Instance.IsDragObject(site) && IDeck.Open == null;
        if (Sign.IsOn != isSeen) Sign.IsOn = isSeen;
        var over = new Vector3(site.X, site.Y + higher, 0);
        if (Node.WorldPosition != over) Node.WorldPosition = over;
    }
}
