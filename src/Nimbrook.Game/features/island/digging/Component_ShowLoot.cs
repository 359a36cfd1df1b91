namespace Nimbrook;

/// <summary>A bubble over a thing with what comes out of it next. A tap on it is a tap on the thing.</summary>
public sealed class Component_ShowLoot : Component
{
    const float SecondsToCome = 0.35f, SecondsToGo = 0.13f, PictureSize = 96, Size = 1.25f;
    const float Lower = -0.08f;

    static readonly Color begun = new(246 / 255f, 34 / 255f, 34 / 255f);     // something was taken out already

    // filled by the template
    public Node Bubble = null!, more = null!;
    public Image BackDrop = null!, itemIcon = null!;
    public Label count = null!;

    DrawnObject thing = null!;
    float higher;

    /// <summary>Null, and reported, without a template.</summary>
    /// <param name="promised">What it could give soon, for a thing in which nothing lies.</param>
    internal static Component_ShowLoot? Over(DrawnObject thing, List<string>? promised = null)
    {
        bool isLesson = UI_TutorManager.Instance.IsTutoring(TutorStep.Tip_DemonIsland_Obstacle);
        if (PrefabDB.Find(Consts.WorldUI_ShowLoot).Alive()?.Create(isLesson ? Board.InOverWorldUI : Board.InWorldNearUI) is not { } made) return null;

        var shown = made.Get<Component_ShowLoot>()!;
        (shown.thing, shown.higher) = (thing, thing.TopAboveRoot + Lower);
        if (promised != null) shown.Show(promised);
        else shown.ShowFirst();
        shown.Follow();
        made.Scale = Vector3.Zero;
        Tween.Scale(made, Component_ProgressMeter.k_VexatoWorldProgressMeterScale * new Vector3(Size, Size, 1), SecondsToCome).With(Ease.OutBack);
        return shown;
    }

    internal void ShowFirst()
    {
        Show(thing.CustomLootBundle.GetLootListPrefabNames());
        BackDrop.Color = thing.CustomLootBundle.Ready ? Color.White : begun;
    }

    void Show(List<string> names)
    {
        itemIcon.ShowFitted(PrefabDB.PictureOf(names[0]), PictureSize);
        more.IsOn = names.Count > 1;
        count.Text = $"×{names.Count}";
    }

    public void OnClick()
    {
        if (thing) thing.Tapped();
    }

    internal void Leave()
    {
        Tween.Stop(Node);
        Tween.Scale(Node, Vector3.Zero, SecondsToGo).With(Ease.InQuad).Then(() => Node.Destroy());
    }

    protected override void OnLateFrame()
    {
        if (!thing) Node.Destroy();
        else Follow();
    }

    /// <summary>Only while the thing rests where it belongs.</summary>
    void Follow()
    {
        bool isSeen = thing.Idle && thing.m_targetMetaCell == thing.m_metaCell && !MasterObjectMover.Instance.IsDragObject(thing) && IDeck.Open == null;
        if (Bubble.IsOn != isSeen) Bubble.IsOn = isSeen;
        var over = new Vector3(thing.X, thing.Y + higher, 0);
        if (Node.WorldPosition != over) Node.WorldPosition = over;
    }
}
