namespace Nimbrook;

/// <summary>Keeps a bubble over a thing, out of the way while the thing is moved, and goes with it.</summary>
public sealed class StaysOverThing : Component
{
    const float Size = 1.8f;                            // of a bar over a thing

    DrawnObject thing = null!;

    public static Node? Make(string template, DrawnObject thing)
    {
        if (PrefabDB.Find(template).Alive()?.Create(Board.InWorldUIRoot) is not { } made) return null;

        made.Scale = Component_ProgressMeter.k_VexatoWorldProgressMeterScale * new Vector3(Size, Size, 1);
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
