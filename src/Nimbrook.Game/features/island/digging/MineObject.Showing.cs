namespace Nimbrook;

// Its stars, and how it looks when nothing is left in it.
public sealed partial class MineObject
{
    const float IconHeight = 0.75f;
    const float SecondsToChange = 0.25f;

    Component_MineStar? starComponent;
    Node? buildingMine;

    protected override void ShowSigns(bool isResting)
    {
        bool isEmpty = IsWaiting || m_mineState == MineStateID.Building;
        if (isEmpty != (bool)buildingMine) LookEmpty(isEmpty);

        bool hasStars = isResting && !isEmpty && !HasCustomLoot && !UI_TutorManager.Instance.IsTutoring(TutorStep.Tip_DemonIsland_Mine);
        if (hasStars && !starComponent) starComponent = Component_MineStar.Over(this);
        else if (!hasStars && starComponent)
        {
            starComponent.Node.Destroy();
            starComponent = null;
        }

        ShowDelayIcon(isResting && IsWaiting, IconHeight);
    }

    /// <summary>Another picture stands in its place: its own name with "Build" for the number.</summary>
    void LookEmpty(bool isEmpty)
    {
        Renderer.Alive()?.IsOn = !isEmpty;
        buildingMine.Alive()?.Destroy();
        buildingMine = null;
        if (isEmpty && CreateIcon_ForInWorld(Definition!.PrefabName[..(Definition.PrefabName.LastIndexOf('_') + 1)] + "Build").Result is { } look)
        {
            buildingMine = look.m_root!;
            buildingMine.Attach(Node, keepWorld: false);
            buildingMine.Position = Vector3.Zero;
        }
        if (!LoadedFromSave || m_mineState != MineStateID.Building) Tween.PunchScale(Node, new(0.12f, -0.1f, 0), SecondsToChange);
    }

    void ShowRebuilt()
    {
        Globals.CreateFromPrefabAt(PrefabDB.Find(PrefabDB.kPrefabName_Particles_SpeedUp), DrawnObjectPosition);
        BrevinTween.PunchScale(this, "Rebuilt");
    }

    protected override void Leaving(DeathReasonID reason, bool tellOthers)
    {
        base.Leaving(reason, tellOthers);
        starComponent.Alive()?.Node.Destroy();
    }
}
