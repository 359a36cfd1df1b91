using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

// The mist that one sees: a bank of cloud on each cell, and one area for all cells of a group.
public sealed partial class FogMap
{
    const int KindsOfBank = 4;
    const float SizeAtShore = 1.05f, StepBack = 0.3f;   // of a cell, away from open land: nothing that lies there is hidden
    const float LowerInFront = 0.16f;                   // in the world, where land lies behind it
    const float SecondsToStepBack = 0.6f;

    static readonly float[] sizes = [1.25f, 1.75f, 1.45f, 2];

    static readonly Dictionary<GameActionTypeID, string> fogPrefabMap = new()
    {
        [GameActionTypeID.DragonPower] = PrefabDB.kPrefabName_FogPurple, [GameActionTypeID.IslandPower] = PrefabDB.kPrefabName_FogPurple, [GameActionTypeID.IslandStartLand] = PrefabDB.kPrefabName_FogPurple,
        [GameActionTypeID.PremiumLand] = PrefabDB.kPrefabName_FogGold,
        [GameActionTypeID.PremiumLand0] = PrefabDB.kPrefabName_FogGold,
        [GameActionTypeID.PremiumLand2] = PrefabDB.kPrefabName_FogGold,
        [GameActionTypeID.PremiumLand3] = PrefabDB.kPrefabName_FogGold,
        [GameActionTypeID.CloudDungeon] = PrefabDB.kPrefabName_Fog_CloudDungeon, [GameActionTypeID.GemLand1] = "Fog_Gem", [GameActionTypeID.LeafActivity] = PrefabDB.kPrefabName_FogPurple,
        [GameActionTypeID.IslandPremiumLand1] = "Fog_Gold_DemonIsland", [GameActionTypeID.IslandPremiumLand2] = "Fog_Gold_DemonIsland",
        [GameActionTypeID.IslandGemLand1] = "Fog_Gem_DemonIsland", [GameActionTypeID.IslandGemLand2] = "Fog_Gem_DemonIsland",
        [GameActionTypeID.EventBeautyCloud] = "Beauty_NewPlay_Fog",
    };

    /// <summary>Of the groups that still lie under mist.</summary>
    public readonly UberDictionary<FogGroupID, Component_FogArea> FogAreas = new(nameof(FogAreas), nameof(FogMap));

    readonly Dictionary<(int X, int Y), DrawnObject> banks = [];

    /// <summary>What opens a group. None: nothing does.</summary>
    public static GameActionTypeID GetFogGoalId(FogGroupID fogGroup, LevelData level) =>
        CloudDungeon.IsCloudDungeonFogId(fogGroup) ? GameActionTypeID.CloudDungeon
        : CloudDungeon.IsEventBeautyCloudDungeonFogID(fogGroup) ? GameActionTypeID.EventBeautyCloud
        : level.FogGoals.GetValueOrDefault(fogGroup)?.GoalType ?? GameActionTypeID.None;

    static string GetFogAreaPrefab(FogGroupID fogId) =>
        CloudDungeon.IsCloudDungeonFogId(fogId) ? PrefabDB.kPrefabName_FogArea_CloudDungeon
        : CloudDungeon.IsEventBeautyCloudDungeonFogID(fogId) || fogId == FogGroupID.Portal ? PrefabDB.kPrefabName_FogArea_CloudDungeon_BeautyEvent : PrefabDB.kPrefabName_FogArea;

    /// <summary>Lays the mist over the land that the map has there.</summary>
    internal async Task FinishInitialization(MapData map, Level levelOwner)
    {
        CreateAllFogTop(map, levelOwner);
        for (int y = map.m_heightInCells - 1; y >= 0; y--)
        {
            for (int x = 0; x < map.m_widthInCells; x++)
                if (map.HasGround(x, y) && FoggedAt(x, y) && !banks.ContainsKey((x, y))) CreateFogObjectAtIndex(x, y, levelOwner);
            await Wait.Breath;
        }
        foreach (var area in FogAreas.Values) area.LockInFinalPosition();
    }

    void CreateFogObjectAtIndex(int x, int y, Level level)
    {
        var group = groups[x][y];
        if (GetFogGoalId(group, level.Data!) is var goal && !fogPrefabMap.TryGetValue(goal, out string? template)) { Log.Error($"{level.ID}, place {x},{y}: nothing lifts the mist {group}"); return; }
        if (AreaOf(group, level) is not { } area || DrawnObject.Make(template, isIcon: true) is not { } bank) return;

        banks[(x, y)] = bank;
        if (template == PrefabDB.kPrefabName_FogPurple && !Game.InHomeCampArea) lilac.Add((x, y));
        var (place, size, isAtShore) = LieOf(x, y);
        Settle(bank, area, goal, x, y, place, size);
        if (isAtShore) GrowThin(x, y, seconds: 0);
    }

    static void Settle(DrawnObject bank, Component_FogArea area, GameActionTypeID goal, int x, int y, Vector3 place, float size)
    {
        var cloud = bank.Node.Get<Sprite>()!;
        if (cloud.Picture == Assets.Get<Picture>("fog_1")) cloud.Picture = Assets.Get<Picture>($"fog_{KindAt(x, y) + 1}");
        cloud.SharedMaterial = goal == GameActionTypeID.LeafActivity ? mistOfLeaves : LevelSky.Mist;
        bank.SetMatchState(MatchStateID.DrawOnly);
        bank.Sleep();
        (bank.m_root!.WorldPosition, bank.m_root.Scale) = (place, new(size));
        area.Add(bank);
        Board.Instance.Node.GetOrAdd<MistBreath>().Add(bank, area, Globals.Vec2(place));
    }

    static int KindAt(int x, int y) => (x * 7 + y * 3) % KindsOfBank;

    /// <summary>Beside open land it lies low and a little away. It never lies quite in line with the others.</summary>
    (Vector3 Place, float Size, bool IsAtShore) LieOf(int x, int y)
    {
        var back = Vector2.Zero;
        bool isAtShore = false;
        for (int right = -1; right <= 1; right++)
            for (int up = -1; up <= 1; up++)
                if (IsClearAt(x + right, y + up) && Board.Instance.GetCell(x + right, y + up) is { IsCovered: false }) (isAtShore, back) = (true, back - new Vector2(right, up));

        int kind = x * 7 + y * 3;
        var aside = isAtShore ? back / Math.Max(1, back.Length()) * StepBack : new((kind % 3 - 1) * 0.16f, (kind % 5 - 2) * 0.09f);
        var place = Board.MapGridToWorld(x + 0.5f + aside.X, y + 0.5f + aside.Y);
        if (isAtShore && Board.MapGridToWorld(aside.X, aside.Y).Y < 0) place.Y -= LowerInFront;
        return (new(place, place.Y), isAtShore ? SizeAtShore : sizes[KindAt(x, y)], isAtShore);
    }

    /// <summary>Land has come to light: the mist around it steps back.</summary>
    internal void StepBackFrom(int x, int y)
    {
        for (int right = -1; right <= 1; right++)
            for (int up = -1; up <= 1; up++)
                if (FoggedAt(x + right, y + up) && banks.TryGetValue((x + right, y + up), out var bank) && bank)
                {
                    if (tops.ContainsKey(bank))
                    {
                        FallApart(bank);
                        continue;
                    }
                    var (place, size, isAtShore) = LieOf(x + right, y + up);
                    Tween.Stop(bank.m_root!);
                    Tween.Move(bank.m_root!, place, SecondsToStepBack, world: true);
                    Tween.Scale(bank.m_root!, new(size), SecondsToStepBack);
                    if (isAtShore) GrowThin(x + right, y + up, SecondsToStepBack);
                }
    }

    Component_FogArea? AreaOf(FogGroupID group, Level level)
    {
        if (FogAreas.TryGetValue(group, out var area)) return area;
        if (DrawnObject.Make(GetFogAreaPrefab(group)) is not { } sign) return null;

        area = sign.Node.Get<Component_FogArea>()!;
        area.Init(group, level);
        return FogAreas[group] = area;
    }

    public Component_FogArea? GetFogAreaAt(int tileX, int tileY) => FogAreas[FogGroupAt(tileX, tileY)];

    /// <summary>Each area shows itself or waits for its turn.</summary>
    public void SetVisibilityOfFogUI()
    {
        foreach (var area in FogAreas.Values) area.SetVisibilityBasedOnChainFog();
        if (Game.InHomeCampArea) Board.Instance.PromiseLand();
    }
}
