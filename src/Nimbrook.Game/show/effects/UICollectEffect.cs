namespace Nimbrook;

public enum UICollectEffectType
{
    None, Premium, EventScore, BattlePass, MiniBattlePass, sell, DailyQuest, IslandBattlePass, IslandEnergy, RisingOnTheCharts, IsLevelEngergy, DragonUnlimitedWork, Stone,
}

/// <summary>
/// What has been gained bursts out of its place and flies to where it is counted. It only shows: the amounts have changed before.
/// Whoever waits for its end is called once, also when there is nothing to fly or the flight is cut short.
/// </summary>
public sealed partial class UICollectEffect : Component
{
    const int ManyIcons = 10;                           // more than can be told apart are shown as ten
    const int MostBetweenNodes = 5, MostBetweenPoints = 6, MostItems = 7;
    const float BurstSeconds = 0.5f, FlySeconds = 0.5f;
    public const float SecondsOfWay = BurstSeconds + FlySeconds;
    const float BurstDistance = 110;                    // in units of the interface
    const float Spiral = 1.7f;                          // radians around its goal
    static readonly Vector2 itemSize = new(96);

    Action? finished;
    int flying;
    bool sparkles;                                      // where it arrives

    /// <summary>Between two nodes of the interface.</summary>
    public static void StartPlay(UICollectEffectType type, Node? start, Node? end, int count, Action? finished = null)
    {
        if (start && end) Begin(IconOf(type), start.WorldPosition, end.WorldPosition, IconsFor(count, MostBetweenNodes), finished, Sparkles(type));
        else finished?.Invoke();
    }

    /// <summary>Between two points of the interface. GuiManager knows where there a place of the world is.</summary>
    public static void StartPlay(UICollectEffectType type, Vector3 start, Vector3 end, int count, Action? finished = null) =>
        Begin(IconOf(type), start, end, IconsFor(count, MostBetweenPoints), finished, Sparkles(type));

    /// <summary>One of them, with its number.</summary>
    public static void StartPlay(UICollectEffectType type, string number, Vector3 start, Vector3 end, Action? finished) => Begin(IconOf(type) is not { } create ? null : parent =>
    {
        var icon = create(parent);
        PrefabDB.Find("Effects/Number").Alive()?.Create(icon).Get<Label>()!.Text = number;
        return icon;
    }, start, end, 1, finished);

    /// <summary>Things of the board, as small pictures.</summary>
    public static void StartPlay(string itemName, Node? start, Node? end, int count, Action? finished = null)
    {
        if (start && end && MatchObjectDefinition.TryGetValue(itemName, out _)) Begin(parent => ItemIcon(itemName, parent), start.WorldPosition, end.WorldPosition, IconsFor(count, MostItems), finished);
        else finished?.Invoke();
    }

    /// <summary>One thing of the board, between two points of the interface.</summary>
    public static void StartPlay(string itemName, Vector3 start, Vector3 end, Action? finished = null) =>
        Begin(MatchObjectDefinition.ContainsKey(itemName) ? parent => ItemIcon(itemName, parent) : null, start, end, 1, finished);

    public static string? GetPrefabPath(UICollectEffectType type) => type switch
    {
        UICollectEffectType.Premium => "Prefabs/Effect/UI_PremiumCollect",
        UICollectEffectType.EventScore => "Prefabs/Effect/UI_EventPointCollect",
        UICollectEffectType.BattlePass => "Prefabs/Effect/UI_BattlePassPointCollect_New",
        UICollectEffectType.MiniBattlePass or UICollectEffectType.IslandBattlePass => "Prefabs/Effect/UI_BattlePassPointCollect",
        UICollectEffectType.sell => "Prefabs/Effect/UI_CoinCollect",
        UICollectEffectType.IslandEnergy => Consts.UI_DemonIslandVigorCollect,
        UICollectEffectType.RisingOnTheCharts => "Prefabs/Effect/UI_RisingOnTheChartsCollect",
        UICollectEffectType.IsLevelEngergy => "Prefabs/Effect/UI_LevelEnergyCollect",
        UICollectEffectType.DragonUnlimitedWork => "Prefabs/Effect/UI_UnlimitEnergyCollect",
        UICollectEffectType.Stone => "Prefabs/Effect/UI_StoneCollect",
        _ => null,
    };

    /// <summary>Points of a pass and vigour: their bars have no other way to show that something has come.</summary>
    static bool Sparkles(UICollectEffectType type) => type is UICollectEffectType.BattlePass or UICollectEffectType.MiniBattlePass or UICollectEffectType.IslandBattlePass or UICollectEffectType.IslandEnergy;

    static int IconsFor(int count, int mostSingle) => count <= mostSingle ? Math.Max(1, count) : ManyIcons;

    static Func<Node, Node>? IconOf(UICollectEffectType type) =>
        GetPrefabPath(type) is { } path && PrefabDB.Find(path) is { } template ? template.Create : null;

    static Node ItemIcon(string itemName, Node parent)
    {
        var icon = new Node(itemName, parent);
        icon.Add<Widget>().Size = itemSize;
        icon.Add<Component_Vexa_DrawnObjectIcon>().Show(itemName);
        return icon;
    }

    static void Begin(Func<Node, Node>? createIcon, Vector3 start, Vector3 end, int icons, Action? finished, bool sparkles = false)
    {
        if (createIcon == null || UIManager.Instance.Alive() is null || UIManager.GetUIParent(UILayer.MostTop) is not { } parent)
        {
            finished?.Invoke();
            return;
        }

        var flight = new Node("Collected", parent).Add<UICollectEffect>();
        (flight.finished, flight.flying, flight.sparkles) = (finished, icons, sparkles);
        for (int i = 0; i < icons; i++) flight.Run(flight.Fly(createIcon, start, end, i));
    }

    IEnumerator<Wait> Fly(Func<Node, Node> createIcon, Vector3 start, Vector3 end, int number)
    {
        try
        {
            for (int before = number; before > 0; before--) yield return Wait.Frame;

            // Each bursts in another direction. On the way home they circle nearer and nearer.
            var icon = createIcon(Node);
            float angle = number * 2.4f;                // the golden angle: never two close together
            var aside = new Vector3(MathF.Cos(angle), MathF.Sin(angle), 0);
            icon.WorldPosition = start;
            icon.Scale = Vector3.UnitZ;
            Tween.Scale(icon, Vector3.One, BurstSeconds / 2).With(Ease.OutBack);
            Tween.MoveBy(icon, aside * BurstDistance, BurstSeconds).With(Ease.OutCubic);
            yield return Wait.Seconds(BurstSeconds);

            var way = icon.WorldPosition - end;
            Tween.Value(0, 1, FlySeconds, share => icon.Alive()?.WorldPosition = end + Vector3.Transform(way * (1 - share), Quaternion.CreateFromAxisAngle(Vector3.UnitZ, Spiral * share))).With(Ease.InQuad);
            yield return Wait.Seconds(FlySeconds);

            icon.Destroy();
            if (sparkles && number == 0) Sparkle(end);
        }
        finally
        {
            if (--flying == 0) Node.Destroy();          // one that could not be made has arrived as well
        }
    }

    static void Sparkle(Vector3 at)
    {
        AudioPlayer.PlaySound("get_xp");
        if (UIManager.GetUIParent(UILayer.MostTop) is { } parent && PrefabDB.Find("Particle/Prefabs/FX_Star_cai").Alive()?.Create(parent) is { } stars) stars.WorldPosition = at;
    }

    protected override void OnHidden() => Node.Destroy();
    protected override void OnDestroyed() => finished?.Invoke();
}
