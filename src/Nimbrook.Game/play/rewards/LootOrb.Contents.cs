namespace Nimbrook;

// Shows what is inside, one thing after the other.
public sealed partial class LootOrb
{
    const float SecondsForEach = 6;
    const float ShareOfOrb = 0.62f;                     // that a thing fills, along its longer side
    const float PopScale = 0.1f;
    const int MaxUpdatedOrbCount = 10;                  // further ones keep showing their first thing

    public static bool CoroutineUpdate = true;          // tutorials hold it still

    static int _updatedOrbCount;

    bool isCycling;
    DrawnObject? shown;
    int m_lootSpriteIndex;

    void ShowContents()
    {
        Show().Forget();
        if (m_drawnObject.CustomLootBundle.Count < 2 || _updatedOrbCount >= MaxUpdatedOrbCount) return;

        isCycling = true;
        _updatedOrbCount++;
        Run(ShowOneAfterTheOther());
    }

    protected override void OnDestroyed()
    {
        if (isCycling) _updatedOrbCount--;
    }

    IEnumerator<Wait> ShowOneAfterTheOther()
    {
        yield return Wait.Seconds(Globals.Random(SecondsForEach));   // so that not all orbs change together
        while (true)
        {
            yield return Wait.Seconds(SecondsForEach);
            if (!CoroutineUpdate) continue;

            m_lootSpriteIndex++;
            Show().Forget();
        }
    }

    async Task Show()
    {
        var names = m_drawnObject.CustomLootBundle.GetAllListPrefabNames();
        if (names.Count == 0) return;

        var icon = await DrawnObject.CreateIcon_ForInWorld(names[m_lootSpriteIndex % names.Count]);
        if (icon == null) return;
        if (IsDestroyed) { icon.DestroyDrawnObject_Immediate(); return; }

        shown.Alive()?.DestroyDrawnObject_Immediate();
        shown = icon;
        Box orb = Globals.GetUITotalBounds(Node), thing = Globals.GetUITotalBounds(icon.m_root!);
        float scale = ShareOfOrb * orb.Size.Y / MathF.Max(thing.Size.X, thing.Size.Y);
        icon.m_root!.Attach(Node, keepWorld: false);
        icon.m_root.Scale = new(scale);
        icon.m_root.Position = new(orb.Center.X - thing.Center.X * scale, orb.Center.Y - thing.Center.Y * scale, 0.01f);   // just behind the skin
        _ = Tween.PunchScale(icon.m_root, new(PopScale, PopScale, 0), 1);
    }
}
