using System.Numerics;

namespace Nimbrook;

/// <summary>The sky behind the land, with a mood for each place. What floats in it lies in layers, which follow the view a little, as far things do.</summary>
public sealed class LevelSky : Component
{
    const string Otherwise = "Sky/Level_1_3";           // for a place that has no sky of its own

    public static LevelSky? Current;

    /// <summary>Of all mist here.</summary>
    public static readonly Material Mist = new();

    public Node Back = null!;
    public Image Sunlight = null!, Shade = null!;       // over the land
    public Node CloudShadows = null!;                   // only where the sun throws any
    public Node Fireflies = null!;                      // only in the evening
    public Node Front = null!;                          // where snow falls, or leaves

    const float SecondsToWarm = 20, SecondsBetweenLooks = 20, LampsInTheEvening = 0.85f;      // from no lantern to all of them

    const float HueOfSand = -40;                        // degrees from grass

    SkyMood? sky;
    Node? falling;
    Image? evening;                                     // over its picture, on driftlands
    string ownPicture = "";
    float warmth, wanted;                               // 0 to 1
    bool isCamp;
    double nextLook;                                    // at the clock, for the camp's evening

    /// <summary>For what is to be seen far behind the land.</summary>
    public Node? Floating => sky ? sky!.Floating : null;

    public void Show(LevelData level)
    {
        var season = CampSeason.In(level);
        if (falling) falling!.Destroy();
        string own = season?.Sky ?? "Sky/" + Level.BaseNameOf(level.LevelID), falls = season == null ? own + "/Falling" : $"Season/{season.Name}/Falling";
        falling = Assets.Has<Template>(falls) ? Assets.Get<Template>(falls)!.Create(Front) : null;
        if (sky) sky!.Node.Destroy();
        sky = Assets.Get<Template>(Assets.Has<Template>(own) ? own : Otherwise)!.Create(Back).Get<SkyMood>()!;
        CloudShadows.Get<CloudShadows>()!.IsOverSand = level.Ground is { Hue: < HueOfSand and > -180 };
        ownPicture = Picture.PictureName;
        wanted = 0;
        evening = null;
        ShowWarmth(0);
        isCamp = level.LevelID == Consts.LEVEL_HOME;
        if (isCamp) Warm(CampEvening.Now, isSeen: false);
        Node.Get<Accelerometer>()!.Begin();
    }

    Image Picture => sky!.Node.Child("Picture")!.Get<Image>()!;

    /// <summary>Behind all that floats. The place's own again when there is no such picture.</summary>
    public void SetPicture(string name)
    {
        if (sky) Picture.PictureName = Assets.Has<Picture>(name) ? name : ownPicture;
    }

    /// <summary>A driftland's evening: with each lantern its light grows warmer, and what is dark there gives way.</summary>
    /// <param name="share">Of its lanterns that burn.</param>
    public void Warm(float share, bool isSeen)
    {
        if (!sky) return;

        wanted = share;
        if (!isSeen) ShowWarmth(share);
    }

    void ShowWarmth(float share)
    {
        warmth = share;
        Sunlight.Color = Color.Lerp(sky!.Sunlight, sky.EveningSunlight, share);
        Shade.Color = Color.Lerp(sky.Shade, sky.EveningShade, share);
        Mist.Color = Color.Lerp(sky.Mist, sky.EveningMist, share);
        NightLight.Shine.Color = Color.White with { A = Math.Max(sky.Lamps, LampsInTheEvening * share) };
        CloudShadows.IsOn = sky.Lamps == 0 && share < 0.5f;
        Fireflies.IsOn = share > 0.5f;
        if (share > 0 && !evening)
        {
            evening = Assets.Get<Template>("Land/Evening")!.Create(sky.Node).Get<Image>()!;
            evening.Node.Index = 1;                         // behind what floats
            evening.PictureName = sky.Evening;
        }
        if (evening) evening!.Alpha = share;
    }

    protected override void OnCreated() => Current = this;

    protected override void OnFrame()
    {
        if (isCamp && Time.RealNow >= nextLook) (wanted, nextLook) = (CampEvening.Now, Time.RealNow + SecondsBetweenLooks);
        if (sky && warmth != wanted) ShowWarmth(Math.Min(wanted, warmth + Time.Delta / SecondsToWarm));
    }
}
