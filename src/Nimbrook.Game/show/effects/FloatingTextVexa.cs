namespace Nimbrook;

/// <summary>A short text on a layer of the interface. Its template says how it rises and fades.</summary>
public sealed partial class FloatingTextVexa : Component
{
    const string Path = "Prefabs/Vexa/GameUI/UI_FloatingText";
    const int MostKept = 6;

    static readonly Vector3 middle = new(0, 387, 0);    // above that of the screen, while it can be read
    static readonly Vector2 margins = new(90, 44);      // of the plate around the words, on both sides together
    static readonly List<Box> taken = [];               // by texts that are still there

    /// <summary>Texts that are asked for and not over yet; the next one waits for them.</summary>
    public static int currentShowingCount { get; set => field = Math.Max(0, value); }

    public Label contentTxt = null!;
    public Image plate = null!;
    public float lifeTime = 2.4f;

    Box place;

    public void StartShow(string text)
    {
        contentTxt.Text = text;
        plate.Size = Vector2.Min(contentTxt.Measure(text), contentTxt.Size) + margins;
        taken.Add(place = RoomToSpeak.PlaceFor(new(middle, new(plate.Size, 0)), taken));
        (Node.Position, Node.Scale) = (place.Center - middle, Vector3.One);
        Node.Get<Clips>().Alive()?.Play("rise");
        Run(Live());
    }

    IEnumerator<Wait> Live()
    {
        yield return Wait.Seconds(lifeTime);
        Recycle();
    }

    protected override void OnDestroyed() => taken.Remove(place);

    public void Recycle()
    {
        taken.Remove(place);
        currentShowingCount--;
        UIPoolManager.Instance.UnSpawn(Path, Node, MostKept);
    }
}
