namespace Nimbrook;

/// <summary>The sky behind the land: bright over the first islets, evening over those on the second page of the map.</summary>
public sealed class LevelSky : Component
{
    public static LevelSky? Current;

    public Image picture = null!;

    public void Show(LevelData level) => picture.PictureName = !level.IsOnlyLevel ? "sky_home" : level.LevelPageIndex <= 1 ? "sky_islet_day" : "sky_islet_dusk";

    protected override void OnCreated() => Current = this;
}
