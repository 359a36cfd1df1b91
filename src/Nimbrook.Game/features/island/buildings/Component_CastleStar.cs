namespace Nimbrook;

/// <summary>Below a castle: its stars, and how much of the next one is there. It fills as pieces arrive.</summary>
public sealed class Component_CastleStar : Component
{
    const string Template = "Prefabs/Vexa/DemonIslandUI/WorldUI_CastleStar";
    const float StarsPerSecond = 0.9f, Lower = -0.18f, Swollen = 1.55f, SecondsToSwell = 0.5f;

    public List<Image> EmptyBacks = [], FullStars = []; // filled by the template
    public Node Stars = null!;

    CastleObject castle = null!;
    float shown = -1;
    Node? swollen;

    float Progress => castle.CurentLevel + castle.StarFillAmount;

    /// <summary>Null, and reported, without a template.</summary>
    public static Component_CastleStar? Over(CastleObject castle)
    {
        if (PrefabDB.Find(Template).Alive()?.Create(Board.InWorldUIRoot) is not { } made) return null;

        var stars = made.Get<Component_CastleStar>()!;
        stars.castle = castle;
        made.Scale = Component_ProgressMeter.k_VexatoWorldProgressMeterScale * new Vector3(1.4f, 1.4f, 1);
        stars.Show(stars.Progress);
        stars.Follow();
        return stars;
    }

    /// <summary>The player holds something for it.</summary>
    public void TouchScale()
    {
        if (!castle.IsUpLevel) return;

        swollen = EmptyBacks[castle.CurentLevel].Node;
        Tween.Scale(swollen, new(Swollen, Swollen, 1), SecondsToSwell).With(Ease.InOutQuad);
    }

    public void TouchStop()
    {
        if (swollen) Tween.Scale(swollen!, Vector3.One, SecondsToSwell).With(Ease.InOutQuad);
        swollen = null;
    }

    protected override void OnLateFrame()
    {
        if (!castle)
        {
            Node.Destroy();
            return;
        }
        Follow();
        if (shown < Progress) Show(Math.Min(Progress, shown + StarsPerSecond * Time.Delta));
    }

    void Show(float stars)
    {
        shown = stars;
        for (int i = 0; i < FullStars.Count; i++) FullStars[i].Amount = Math.Clamp(stars - i, 0, 1);
    }

    void Follow()
    {
        bool isSeen = castle.Idle && !MasterObjectMover.Instance.IsDragObject(castle);
        if (Stars.IsOn != isSeen) Stars.IsOn = isSeen;
        var at = new Vector3(castle.X, castle.Y + Lower, 0);
        if (Node.WorldPosition != at) Node.WorldPosition = at;
    }
}
