namespace Nimbrook;

public enum UICollectEffectType
{
    None, Premium, EventScore, BattlePass, MiniBattlePass, sell, DailyQuest, IslandBattlePass, IslandEnergy, RisingOnTheCharts, IsLevelEngergy, DragonUnlimitedWork, Stone,
}

/// <summary>
/// What has been gained bursts out of its place and flies to where it is counted. It only shows: the amounts have changed before.
/// Whoever waits for its end is called once, also when there is nothing to fly or the flight is cut short.
/// </summary>
public sealed class UICollectEffect : Component
{
    const int MostSingle = 5, ManyIcons = 10;           // more than that many are shown as ten
    const float SecondsBetween = 0.045f, BurstSeconds = 0.3f, FlySeconds = 0.45f;
    const float BurstDistance = 110, Bend = 160;        // in units of the interface

    Action? finished;
    int flying;

    /// <summary>Between two nodes of the interface.</summary>
    public static void StartPlay(UICollectEffectType type, Node? start, Node? end, int count, Action? finished = null)
    {
        if (start && end) StartPlay(type, start.WorldPosition, end.WorldPosition, count, finished);
        else finished?.Invoke();
    }

    /// <summary>Between two points of the interface. GuiManager knows where there a place of the world is.</summary>
    public static void StartPlay(UICollectEffectType type, Vector3 start, Vector3 end, int count, Action? finished = null)
    {
        var template = TemplateOf(type) is { } path ? PrefabDB.Find(path) : null;
        if (!template || UIManager.Instance.Alive() is null || UIManager.GetUIParent(UILayer.MostTop) is not { } parent)
        {
            finished?.Invoke();
            return;
        }

        var flight = new Node("Collected", parent).Add<UICollectEffect>();
        flight.finished = finished;
        flight.flying = IconsFor(count);
        for (int i = 0; i < flight.flying; i++) flight.Run(flight.Fly(template!, start, end, i));
    }

    internal static int IconsFor(int count) => count <= MostSingle ? Math.Max(1, count) : ManyIcons;

    static string? TemplateOf(UICollectEffectType type) => type switch
    {
        UICollectEffectType.Premium => "Prefabs/Effect/UI_PremiumCollect",
        UICollectEffectType.EventScore => "Prefabs/Effect/UI_EventPointCollect",
        UICollectEffectType.BattlePass => "Prefabs/Effect/UI_BattlePassPointCollect_New",
        UICollectEffectType.MiniBattlePass or UICollectEffectType.IslandBattlePass => "Prefabs/Effect/UI_BattlePassPointCollect",
        UICollectEffectType.sell => "Prefabs/Effect/UI_CoinCollect",
        UICollectEffectType.IslandEnergy => "Prefabs/Vexa/DemonIslandUI/UI_DemonIslandVigorCollect",
        UICollectEffectType.RisingOnTheCharts => "Prefabs/Effect/UI_RisingOnTheChartsCollect",
        UICollectEffectType.IsLevelEngergy => "Prefabs/Effect/UI_LevelEnergyCollect",
        UICollectEffectType.DragonUnlimitedWork => "Prefabs/Effect/UI_UnlimitEnergyCollect",
        UICollectEffectType.Stone => "Prefabs/Effect/UI_StoneCollect",
        _ => null,
    };

    IEnumerator<Wait> Fly(Template template, Vector3 start, Vector3 end, int number)
    {
        yield return Wait.Seconds(number * SecondsBetween);

        // Each bursts in another direction, and its way home bends to that side.
        var icon = template.Create(Node);
        float angle = number * 2.4f;                    // the golden angle: never two close together
        var aside = new Vector3(MathF.Cos(angle), MathF.Sin(angle), 0);
        icon.WorldPosition = start;
        icon.Scale = Vector3.UnitZ;
        Tween.Scale(icon, Vector3.One, BurstSeconds).With(Ease.OutBack);
        Tween.MoveBy(icon, aside * BurstDistance, BurstSeconds).With(Ease.OutCubic);
        yield return Wait.Seconds(BurstSeconds);

        var goal = Node.FromWorld(end);
        Tween.Along(icon, [icon.Position, icon.Position + aside * Bend, goal], FlySeconds).With(Ease.InQuad);
        yield return Wait.Seconds(FlySeconds);

        icon.Destroy();
        if (--flying == 0) Node.Destroy();
    }

    protected override void OnHidden() => Node.Destroy();
    protected override void OnDestroyed() => finished?.Invoke();
}
