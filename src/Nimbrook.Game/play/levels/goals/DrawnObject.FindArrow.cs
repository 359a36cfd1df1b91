namespace Nimbrook;

// Somebody asked where it is.
public partial class DrawnObject
{
    const float SecondsOfFindArrow = 3;

    /// <summary>An arrow stands over it for three seconds. One that was there already stays.</summary>
    public void TryAddGoalFindArrow()
    {
        if (InFog || MatchState == MatchStateID.BeingCarried || m_tapArrow) return;
        if (PrefabDB.Find(PrefabDB.kPrefabName_BlueUseArrow).Alive()?.Create() is not { } arrow) return;

        PutArrow(arrow);
        DelayInvoke.DelayDo(() => { if (arrow && m_tapArrow == arrow) TryRemoveTapArrow(); }, SecondsOfFindArrow);
    }
}
