namespace Nimbrook;

/// <summary>The dark outline of a key in its lock, with a sign above that can be tapped.</summary>
public sealed class Component_KeyObject : Component
{
    static readonly Color outline = new(0, 0, 0, 0.5f);

    DrawnObject drawnObject = null!;
    DrawnObject? sign;

    /// <summary>Null when there is no picture of the key.</summary>
    public static Component_KeyObject? CreateSilhoutte(string key, MetaCell place)
    {
        if (DrawnObject.Make(key) is not { } shown) return null;

        shown.SetMatchState(MatchStateID.Keyhole);
        shown.Sleep();                                  // it only looks like a thing
        shown.SetRootPosition(place.Center);
        shown.UpdateZ(forceUpdate: true);
        var drawings = new List<Drawing>();
        shown.m_root!.AllBelow(drawings, hidden: true);
        foreach (var drawing in drawings) drawing.Color = outline;

        var made = shown.Node.Add<Component_KeyObject>();
        made.drawnObject = shown;
        if (DrawnObject.Make(PrefabDB.kPrefabName_CloudDungeon_Key) is not { } sign) return made;

        made.sign = sign;
        sign.SetRootPosition(Globals.Vec2(shown.PositionTopCenter) + new Vector2(0, 0.4f));
        sign.Node.Get<Component_KeyIndicator>().Alive()?.Keyhole = place.Anchor;
        return made;
    }

    public void Remove()
    {
        if (sign) sign!.DestroyDrawnObject(DeathReasonID.PurposeFulfilled);
        drawnObject.DestroyDrawnObject_Immediate(DeathReasonID.PurposeFulfilled);
    }
}

/// <summary>Floats above a lock; grey while the lock lies on dead land.</summary>
public sealed class Component_KeyIndicator : Component
{
    const float SizeOfWords = 1.6f;

    public Color aliveColor = Color.White, deadColor = new(0.6f, 0.6f, 0.66f);

    internal Cell? Keyhole;
    Node? words;

    protected override void OnFrame()
    {
        var color = Keyhole is { Dead: true } ? deadColor : aliveColor;
        if (Node.Get<Sprite>() is { } key && key.Color != color) key.Color = color;
    }

    protected override void OnDestroyed() => words.Alive()?.Destroy();

    public void ShowInfoPopup()
    {
        if (Keyhole is not { KeyObjectDefinition: { } key }) return;

        ShowWords(key.Name);
        Modal_MysticCloudLock.Show(Keyhole.KeyedFogGroupId);
    }

    /// <summary>They still stand beside it when the panel has told the rest.</summary>
    void ShowWords(string title)
    {
        words.Alive()?.Destroy();
        if (PrefabDB.Find(Consts.WorldUI_KeyObject_Popup).Alive()?.Create(Board.InWorldUIRoot) is not { } made) return;

        words = made;
        made.WorldPosition = Node.Get<DrawnObject>()!.PositionTopCenter;
        made.Scale = Component_ProgressMeter.k_VexatoWorldProgressMeterScale * new Vector3(SizeOfWords, SizeOfWords, 1);
        made.Child("Title")!.Get<Label>()!.Text = title;
    }
}
