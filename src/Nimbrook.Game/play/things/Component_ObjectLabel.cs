namespace Nimbrook;

/// <summary>A few words that stay over a thing and move with it. Where two would lie on each other, only the newer one shows.</summary>
public sealed class Component_ObjectLabel : Component
{
    const float k_verticalSpacer = 0.05f;
    const float Width = 3, Height = 0.4f;               // in the world
    const float SecondsBetweenLooks = 0.25f;

    static readonly List<Component_ObjectLabel> all = [];

    DrawnObject m_owner = null!;
    Node? root;
    Label? words;
    double shownFrom, lookedAt = double.NegativeInfinity;
    bool hidSign;

    /// <summary>Of its words, or these themselves.</summary>
    public string Key { get; private set; } = "";

    /// <summary>Null, and reported, without a template.</summary>
    public static Component_ObjectLabel? Create(DrawnObject drawnObject, string newLabel)
    {
        if (PrefabDB.Find(PrefabDB.kPrefabName_ObjectLabel1).Alive()?.Create() is not { } root) return null;

        var label = drawnObject.Node.Add<Component_ObjectLabel>();
        (label.m_owner, label.root, label.words) = (drawnObject, root, root.Below<Label>(hidden: true));
        label.SetLabel(newLabel);
        root.Attach(drawnObject.m_localPositionAnimTarget, keepWorld: false);
        return label;
    }

    public void SetLabel(string newLabel)
    {
        Key = newLabel;
        words.Alive()?.Text = LanguageManager.GetText(newLabel);
    }

    /// <summary>The picture is there by now, though perhaps still growing.</summary>
    protected override void OnStarted() => root.Alive()?.Position = new(0, (m_owner.Height / 2 + m_owner.DrawnCenter.Y - m_owner.Y) / m_owner.Node.Scale.Y + k_verticalSpacer, -1);

    protected override void OnShown() => all.Add(this);
    protected override void OnHidden() => all.Remove(this);

    protected override void OnFrame() => root.Alive()?.IsOn = Time.Now >= shownFrom && !IsCovered() && CanBeRead;

    public void ShowAfter(float seconds) => shownFrom = Time.Now + seconds;

    bool CanBeRead => words.Alive() is not { Bounds: var there } || FreeView.Shows(Globals.Vec2(there.Min), Globals.Vec2(there.Max)) && !HidesSign(there);

    /// <summary>What can be tapped over the land stays whole.</summary>
    bool HidesSign(Box there)
    {
        if (Time.RealNow < lookedAt + SecondsBetweenLooks || Camera.Main.Alive() is not { } camera) return hidSign;

        lookedAt = Time.RealNow;
        return hidSign = Ui.At(camera.ToScreen(there.Min)) != null || Ui.At(camera.ToScreen(there.Center)) != null || Ui.At(camera.ToScreen(there.Max)) != null;
    }

    bool IsCovered()
    {
        for (int i = all.Count - 1; all[i] != this; i--)
            if (all[i].root is { } newer && newer && Vector3.Abs(newer.WorldPosition - root!.WorldPosition) is { X: < Width, Y: < Height }) return true;
        return false;
    }

    protected override void OnDestroyed() => root.Alive()?.Destroy();

    public SaveData_ObjectLabelComponent GetSaveDataObject() => new() { m_labelText = Key };
}
