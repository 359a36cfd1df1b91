namespace Nimbrook;

// Now and then it does something evil, but never at home.
public sealed partial class Enemy
{
    const float ChanceToWanderOverDeadLand = 0.8f, ChanceOfLaugh = 0.33f;
    const int LandLeftToEvents = 30;

    public void ChooseAnAction()
    {
        if (!Game.InAHomeArea && Globals.Chance(EnemyDef!.Chance_EvilAction) && TryEvilAction()) ShowEvilEyes(true);
        else if (IsOverDeadTile && !Globals.Chance(ChanceToWanderOverDeadLand)) SetToIdle();
        else SetToWander();
    }

    /// <summary>Draws until one can be begun.</summary>
    bool TryEvilAction()
    {
        var kind = EnemyDef!;
        var bag = new ChanceBag<EnemyStateID>();
        if (kind.Breaks) bag.Add(EnemyStateID.BreakSomething, kind.Weight_Break);
        if (kind.KillsTiles && (!Game.InAnEventArea || Board.Instance.LivingCells.Count > LandLeftToEvents && Monster.ActiveMonsters.Count > 0)) bag.Add(EnemyStateID.KillTile, kind.Weight_KillTile);
        while (bag.RandomPair() is { } drawn)
        {
            if (TryInitiateEvilAction(drawn.Item)) return true;

            bag.Remove(drawn);
        }
        return false;
    }

    bool TryInitiateEvilAction(EnemyStateID actionToTake) => actionToTake switch
    {
        EnemyStateID.KillTile => TrySetToKillTile(),
        EnemyStateID.BreakSomething => TrySetToBreakSomething(),
        _ => false,
    };

    void Laugh()
    {
        if (Globals.Chance(ChanceOfLaugh)) AudioPlayer.PlaySound("SFX_Bundle_EnemyLaugh");
    }

    void StopEvilAction()
    {
        if (EnemyState == EnemyStateID.KillTile) KillTile_StopAndCleanUp();
        if (EnemyState == EnemyStateID.BreakSomething) BreakObject_StopAndCleanUp();
    }
}
