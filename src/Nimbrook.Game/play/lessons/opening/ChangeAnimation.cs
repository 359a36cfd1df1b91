namespace Nimbrook;

/// <summary>
/// The story before the first lesson: pictures that hang in one sky, with a text under each. They glide past by themselves; a tap is
/// for those who read fast. Whoever leaves in the middle sees it again.
/// </summary>
public sealed class ChangeAnimation : Component
{
    const string Address = "UIPanel_Opening";
    const float SecondsToGlide = 1.5f, SecondsToRead = 1.8f;     // after its last letter
    const float ShareOfSky = 0.035f;                    // it is far away

    static ChangeAnimation? shown;

    /// <summary>For whoever wants to be in the camp at once. Without a window nobody watches.</summary>
    public static bool IsLeftOut = !App.HasAudience;

    public List<OpeningPicture> pictures = [];
    public Node film = null!, valley = null!;           // they hang on the film; the valley is in the first
    public Image sky = null!;
    public TextFade text = null!;
    public Node words = null!;                          // all that is to be read
    public Slider drawn = null!;

    bool isTurned, isOver;

    public static bool IsDue => Game.InHomeCampArea && GuidePlayManager.Instance.Alive()?.IsGuideStep(GuidePlayManager.GUIDE_START_PLAYANIMATION) == true;

    /// <summary>Ends when the land may come to light.</summary>
    public static IEnumerator<Wait> Show()
    {
        var story = Assets.Get<Template>(Address)!.Create(UIManager.GetUIParent(UILayer.MostTop)).Get<ChangeAnimation>()!;
        shown = story;
        yield return Wait.Until(() => story.isOver);
        yield return Wait.For(story.AwaitLand());
        GuidePlayManager.Instance!.FinishStep(GuidePlayManager.GUIDE_START_PLAYANIMATION);
    }

    /// <summary>The clouds have closed before it.</summary>
    public static void PutAway() => shown.Alive()?.Node.Destroy();

    /// <summary>Escape skips it.</summary>
    public static bool TakesEscape()
    {
        if (!shown) return false;

        shown.ClickSkipGuideStep();
        return true;
    }

    protected override void OnStarted()
    {
        var clothes = new List<Component_ClothesVisuals>();
        valley.AllBelow(clothes, hidden: true);
        foreach (var worn in clothes) worn.IsOn = false;        // whatever feast is today, that was long ago
        Run(Tell());
    }

    void ClickSkipGuideStep() => isOver = true;
    void Turn() => isTurned = true;

    IEnumerator<Wait> Tell()
    {
        foreach (var picture in pictures)
        {
            isTurned = false;
            Show(picture);
            yield return Wait.Until(() => isTurned || !text.IsOn);
            for (float left = SecondsToRead; left > 0 && !isTurned; left -= Time.Delta) yield return Wait.Frame;
        }
        isOver = true;
    }

    /// <summary>At the very first start it is still being drawn.</summary>
    IEnumerator<Wait> AwaitLand()
    {
        if (!Assets.AwaitsFirstPictures) yield break;

        words.IsOn = false;
        drawn.Node.IsOn = true;
        while (Assets.AwaitsFirstPictures)
        {
            drawn.Value = Assets.ShareOfFirstPictures;
            yield return Wait.Seconds(AppLoader.SecondsBetweenLooks);
        }
    }

    void Show(OpeningPicture picture)
    {
        float way = -picture.Node.Position.X, seconds = way == film.Position.X ? 0 : SecondsToGlide;
        Tween.Move(film, new(way, 0, 0), seconds).With(Ease.InOutQuad);
        Tween.Move(sky.Node, new(way * ShareOfSky, 0, 0), seconds).With(Ease.InOutQuad);
        Tween.Tint(sky, picture.light, SecondsToGlide);
        picture.Begin(valley);
        text.Show(LanguageManager.GetText(picture.text));
    }
}
