namespace Nimbrook;

/// <summary>Keeps a bubble over a thing, out of the way while the thing is moved, and goes with it.</summary>
public sealed class StaysOverThing : Component
{
    DrawnObject thing = null!;

    public static Node? Make(string template, DrawnObject thing)
    {
        if (PrefabDB.Find(template).Alive()?.Create(Board.InWorldUIRoot) is not { } made) return null;

        made.Scale = Component_ProgressMeter.k_VexatoWorldProgressMeterScale;
        made.GetOrAdd<StaysOverThing>().thing = thing;
        made.WorldPosition = thing.PositionTopCenter;
        return made;
    }

    protected override void OnLateFrame()
    {
        if (!thing || thing.IsDying) Node.Destroy();
        else Node.WorldPosition = thing.PositionTopCenter;
    }
}
