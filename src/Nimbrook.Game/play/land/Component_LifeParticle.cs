namespace Nimbrook;

/// <summary>A drop of light that looks for dead land by itself and heals it, or for an enemy and hurts it. Without any left it is worth points.</summary>
public sealed class Component_LifeParticle : Component
{
    const int k_numTargetsToChooseFrom = 3;
    const float SecondsToFade = 0.15f;

    DrawnObject light = null!;
    Component_BurstToTarget flight = null!;
    Cell? tile;
    Enemy? enemy;                                       // in place of a tile
    bool isSpent;

    bool HasTarget => enemy ? !enemy.Killed : tile is { DeathComponent.NeedsMoreHealing: true };

    protected override void OnStarted()
    {
        light = Node.Get<DrawnObject>()!;
        flight = Node.Get<Component_BurstToTarget>()!;
    }

    protected override void OnFrame()
    {
        if (isSpent || light.MatchState == MatchStateID.Icon || Game.GameState != GameStateID.InLevel) return;   // a picture of light stays where it is shown
        if (light.MatchState == MatchStateID.SwoopingToOffGridLocation) light.SetMatchState(MatchStateID.Idle);   // it finds its own way

        if (MasterObjectMover.DeathCellUnderCursor is { DeathComponent.NeedsMoreHealing: true } wanted && wanted != tile) FlyTo(wanted);
        else if (!HasTarget) ChooseNewTarget();
        if (enemy)
        {
            if (flight.ReachedTarget()) HitTarget_Enemy(enemy);
        }
        else if (tile == null) DropPoints();
        else if (flight.ReachedTarget() || tile.ContainsPoint(light.Position2D)) HitTarget();
    }

    /// <summary>A coin decides whether enemies or land come first.</summary>
    void ChooseNewTarget()
    {
        if (Enemy.Enemies.Count > 0 && Globals.CoinFlip() && ChooseNewTarget_Enemy()) return;

        FlyTo(ChooseNewTarget_Tile());
        if (tile == null) ChooseNewTarget_Enemy();
    }

    bool ChooseNewTarget_Enemy()
    {
        if (Enemy.GetEnemyWithLeastLife() is not { } weakest) return false;

        (enemy, tile) = (weakest, null);
        flight.SetNewTarget(weakest.Node);
        return true;
    }

    void FlyTo(Cell? cell)
    {
        (tile, enemy) = (cell, null);
        flight.SetNewTarget(cell == null ? null : cell.Node);
    }

    /// <summary>One of the nearest; rather a near one, and rather one that needs little.</summary>
    Cell? ChooseNewTarget_Tile()
    {
        if (Lessons.PlaceOfFirstLight is { } first) return first;

        var place = light.Position2D;
        if (Board.Instance.GetDeadCellsClosestTo(place, k_numTargetsToChooseFrom, DeadCellSearchID.NeedsHealing) is not { Count: > 0 } near) return null;

        float farthest = Vector2.Distance(place, near[^1].Center);
        float drawn = Globals.Random(0, near.Sum(Weight));
        foreach (var cell in near)
            if ((drawn -= Weight(cell)) <= 0) return cell;
        return near[0];

        float Weight(Cell cell)
        {
            int level = Math.Max(1, cell.DeathComponent!.DeadLevel);
            return (farthest + 1 - Vector2.Distance(place, cell.Center)) / (level * level);
        }
    }

    void HitTarget()
    {
        AudioPlayer.PlaySound("SFX_Bundle_LifeParticleHit");
        tile!.DeathComponent.Alive()?.HitByLifeParticle(light.Strength, light.Definition!.ItemLevel);
        KillSelf();
    }

    void HitTarget_Enemy(Enemy hit)
    {
        AudioPlayer.PlaySound("SFX_Bundle_LifeParticleHit");
        Globals.CreateFromPrefabAt(PrefabDB.Find(PrefabDB.kPrefabName_Particles_HitEnemyWithLifeParticle), hit.DrawnObjectPosition);
        ObjectAnim.PlayObjectHitByProjectile(hit);
        hit.DoDamage(light.Strength);
        KillSelf();
    }

    void DropPoints()
    {
        int points = (int)light.Strength;
        if (points > 0 && DrawnObject.CurrentLevel is { Data.IsEventLevel: false } place)
        {
            place.UpdatePointsCount(points);
            FloatingText.CreateObjectMatchedPointsText(points, light);
        }
        KillSelf();
    }

    void KillSelf()
    {
        isSpent = true;
        Game.Instance.Alive()?.SaveLevelOrCamp(0, force: false);
        if (!light.TrySetToSetToDying(DeathReasonID.ReachedTarget, timeToShrinkAndDie: SecondsToFade)) light.DestroyDrawnObject(DeathReasonID.ReachedTarget);
    }
}
