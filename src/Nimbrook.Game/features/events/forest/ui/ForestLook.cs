namespace Nimbrook;

/// <summary>What the panels of the wood have in common to look at.</summary>
static class ForestLook
{
    const float GateSize = 8, SecondsOfGate = 1.7f, SecondsThroughGate = 1.6f;

    /// <summary>The clearing and, from afar, the whole wood.</summary>
    static readonly Dictionary<ForestType, (string Clearing, string Land)> pictures = new()
    {
        [ForestType.ForestSakura] = ("wood_blossom", "land_blossoms"),
        [ForestType.ForestAvalon] = ("wood_mist", "land_mistwood"),
        [ForestType.ForestCarnival] = ("wood_maple", "land_maples"),
        [ForestType.ForestGlamourQueen] = ("wood_frost", "land_frostwood"),
        [ForestType.ForestAladdin] = ("wood_night", "land_nightwood"),
        [ForestType.ForestAtlantis] = ("wood_coral", "land_corals"),
        [ForestType.ForestBaking] = ("wood_ginger", "land_gingerwood"),
        [ForestType.ForestDiy] = ("wood_wool", "land_woolwood"),
        [ForestType.ForestClassicalConcert] = ("wood_song", "land_songwood"),
        [ForestType.ForestArena] = ("wood_chess", "land_chesswood"),
        [ForestType.ForestUndead] = ("wood_snail", "land_snailwood"),
        [ForestType.ForestHangingGarden] = ("wood_lily", "land_lilywood"),
        [ForestType.ForestSummerBeach] = ("wood_bumble", "land_bumblewood"),
        [ForestType.ForestPharaoh] = ("wood_cactus", "land_cactuswood"),
        [ForestType.ForestPolarKingdom] = ("wood_sherbet", "land_sherbetwood"),
        [ForestType.ForestTropic] = ("wood_parrot", "land_parrotwood"),
    };

    public static IEnumerable<ForestType> Woods => pictures.Keys;

    public static string PictureOf(ForestType wood) => pictures.GetValueOrDefault(wood, pictures[ForestType.ForestSakura]).Clearing;
    public static string LandOf(ForestType wood) => pictures.GetValueOrDefault(wood, pictures[ForestType.ForestSakura]).Land;

    /// <summary>The name of the wood, such as "Blossom Wood".</summary>
    public static string NameOf(ForestType wood) => LanguageManager.GetText(NameKey(wood));
    public static string NameKey(ForestType wood) => "Forest/Name/" + $"{wood}"["Forest".Length..];

    /// <summary>A list of what was found, the best first.</summary>
    public static void Fill(Grid list, ForestFinishRewardItem item, IReadOnlyDictionary<string, int> goods)
    {
        foreach (var (name, count) in ForestManager.BestFirst(goods)) item.Node.Copy(list.Node).Get<ForestFinishRewardItem>()!.InitWithData(name, count);
        list.Arrange();
    }

    public static void Play(Clips wood, string clip, float speed)
    {
        wood.Stop(restPose: true);
        wood.Speed = speed;
        wood.Play(clip);
    }

    /// <summary>It appears, and the player walks into its light. In the end there is only light.</summary>
    public static IEnumerator<Wait> OpenGate(Clips wood, Node sparks, Node light)
    {
        Play(wood, "stand", 1);
        yield return Wait.Seconds(0.3f);
        sparks.IsOn = true;
        yield return Wait.Seconds(SecondsOfGate);
        sparks.IsOn = false;
        light.IsOn = true;
        light.Scale = new(0.4f, 0.4f, 1);
        Tween.Scale(light, new(GateSize, GateSize, 1), SecondsThroughGate).With(Ease.InSine);
        Tween.Scale(wood.Node, new(GateSize, GateSize, 1), SecondsThroughGate).With(Ease.InSine);
        yield return Wait.Seconds(SecondsThroughGate);
    }

    public static void CloseGate(Clips wood, Node light)
    {
        light.IsOn = false;
        Tween.Stop(wood.Node);
        wood.Node.Scale = Vector3.One;
        wood.Stop(restPose: true);
    }
}
