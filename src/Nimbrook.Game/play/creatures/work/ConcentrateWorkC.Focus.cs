namespace Nimbrook;

// What everybody works on: in one place, for half an hour. It ends with the program.
public static partial class ConcentrateWorkC
{
    static readonly TimeSpan timeOfFocus = TimeSpan.FromMinutes(30);

    public static MatchObjectDefinition? _workTarget;

    static DateTime _endTime;
    static string _lastScene = "";

    public static float ShareLeft => (float)Math.Clamp((_endTime - TimeC.Cn.Now) / timeOfFocus, 0, 1);

    /// <summary>The same kind again ends it.</summary>
    public static void SetToConcentrateWork(MatchObjectDefinition? kind)
    {
        var before = _workTarget;
        StopWork();
        if (kind == null || kind == before) return;

        (_workTarget, _endTime, _lastScene) = (kind, TimeC.Cn.Now + timeOfFocus, Game.CurrentLevelID);
        SetHighLight();
    }

    public static void StopWork()
    {
        if (_workTarget is { } kind && DrawnObject.DrawnObjectLists.TryGetValue(kind, out var all))
            foreach (var thing in all) thing.Node.Get<Component_WorkLight>().Alive()?.Destroy();
        _workTarget = null;
    }

    /// <summary>Asked by everybody who is idle. It ends with its time, its place, and the last one of its kind.</summary>
    public static bool WorkIsValid()
    {
        if (_workTarget is not { } kind) return false;
        if (_endTime >= TimeC.Cn.Now && Game.CurrentLevelID == _lastScene && DrawnObject.DrawnObjectLists.TryGetValue(kind, out var all) && all.Exists(IsAwake)) return true;

        StopWork();
        return false;
    }

    static bool IsAwake(DrawnObject thing) => !thing.Dead && !thing.InFog;

    /// <summary>Each second: some were made meanwhile, or healed.</summary>
    public static void SetHighLight()
    {
        if (!WorkIsValid()) return;

        foreach (var thing in DrawnObject.DrawnObjectLists[_workTarget!])
            if (IsAwake(thing) && !thing.Node.Get<Component_WorkLight>()) thing.Node.Add<Component_WorkLight>();
    }

    /// <summary>Empty for sizes that have no light.</summary>
    public static string GetHighLightPrefab(int width, int height) => (width, height) switch
    {
        (1, 1) => "SelectEffect_6_1",
        (1, 2) => "SelectEffect_6_2",
        (2, 1) => "SelectEffect_6_3",
        (2, 2) => "SelectEffect_6_4",
        (3, 3) => "SelectEffect_6_6",
        _ => "",
    };
}

/// <summary>Lights the land below a thing on which everybody works, and shows above it how long.</summary>
public sealed class Component_WorkLight : Component
{
    const string Bar = "Prefabs/Vexa/InWorld/WorldUI_Slider_Emit";

    Node? light;
    Component_ProgressMeter? meter;

    protected override void OnStarted()
    {
        if (Node.Get<DrawnObject>() is not { Definition: { } kind } thing || ConcentrateWorkC.GetHighLightPrefab(kind.WidthInTiles, kind.HeightInTiles) is not { Length: > 0 } template) return;

        light = PrefabDB.Find(template)!.Create(thing.m_root);
        meter = Component_ProgressMeter.AddAbove(thing, Bar, 0).Alive()?.CallOnUpdate(static (slider, _) => slider.Alive()?.Value = ConcentrateWorkC.ShareLeft);
    }

    protected override void OnDestroyed()
    {
        light.Alive()?.Destroy();
        meter.Alive()?.Destroy();
    }
}
