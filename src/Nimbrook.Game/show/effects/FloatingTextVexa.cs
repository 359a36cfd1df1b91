namespace Nimbrook;

/// <summary>A short text on a layer of the interface. Its template says how it rises and fades.</summary>
public sealed partial class FloatingTextVexa : Component
{
    const string Path = "Prefabs/Vexa/GameUI/UI_FloatingText";
    const int MostKept = 6;

    /// <summary>Texts that are asked for and not over yet; the next one waits for them.</summary>
    public static int currentShowingCount { get; set => field = Math.Max(0, value); }

    public Label contentTxt = null!;
    public float lifeTime = 2.4f;

    public void StartShow(string text)
    {
        (Node.Position, Node.Scale) = (Vector3.Zero, Vector3.One);
        contentTxt.Text = text;
        Node.Get<Clips>().Alive()?.Play("rise");
        Run(Live());
    }

    IEnumerator<Wait> Live()
    {
        yield return Wait.Seconds(lifeTime);
        Recycle();
    }

    public void Recycle()
    {
        currentShowingCount--;
        UIPoolManager.Instance.UnSpawn(Path, Node, MostKept);
    }
}
