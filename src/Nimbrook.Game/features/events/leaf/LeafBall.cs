namespace Nimbrook;

/// <summary>Balls of leaves fly to the land that opens next. Their leaves are the camp's before they set off.</summary>
public static class LeafBall
{
    const float NearEnough = 4.5f, SecondsToLook = 1, SecondsOfBurst = 2;
    const float Speed = 16, ShortestFlight = 0.7f, LongestFlight = 1.8f;

    /// <summary>One tap takes all that lie in the camp, as long as land still needs them.</summary>
    public static void Take(DrawnObject tapped)
    {
        if (Board.Instance.m_fogMap!.GetLeafActivityCurFirstFogArea is not { } area) return;

        int missing = area.Missing, needed = Board.Instance.m_fogMap.LeafActivityCurFogAreas.Sum(static one => one.Missing), leaves = 0;
        var taken = new List<DrawnObject>();
        foreach (var ball in All().OrderByDescending(ball => ball == tapped).ToArray())
            if ((ball == tapped || leaves < needed) && ball.TrySetToSetToDying(DeathReasonID.Tapped, instakillOverride: true))
            {
                leaves += ball.Definition!.LeafActivityObjPoint;
                taken.Add(ball);
            }
        if (taken.Count == 0) return;

        Game.Instance.CurrentLevel!.UpdateLeafPoints(leaves);
        Game.Instance.SaveLevelOrCamp(0, force: false);

        AudioPlayer.PlaySound("get_ingredients");
        if (leaves >= missing) LookAt(area);
        foreach (var ball in taken) Fly(DrawnObject.CreateIcon_ForInWorld(ball.Definition!.PrefabName, ball.Position3D).Result.Alive()?.m_root, area.m_drawnObject.Position3D);
    }

    /// <summary>One that a tap would take.</summary>
    public static DrawnObject? InCamp => All().FirstOrDefault(static ball => ball.AvailableForGeneralUse);

    static IEnumerable<DrawnObject> All() => DrawnObject.DrawnObjectLists.Where(static kind => kind.Key.IsLeafActivityPoint).SelectMany(static kind => kind.Value);

    static void LookAt(Component_FogArea area)
    {
        if (CameraManager.Instance.Zoom > NearEnough) CameraManager.Instance.CameraView(NearEnough, SecondsToLook);
        CameraManager.Instance.MoveTo(area.m_drawnObject.Position2D, SecondsToLook);
    }

    static void Fly(Node? likeness, Vector3 goal)
    {
        if (!likeness)
        {
            Arrive(goal);
            return;
        }

        float seconds = Math.Clamp(Vector2.Distance(Globals.Vec2(likeness!.WorldPosition), Globals.Vec2(goal)) / Speed, ShortestFlight, LongestFlight);
        Tween.Move(likeness, goal, seconds, world: true).With(Ease.InQuad).Then(() =>
        {
            likeness.Destroy();
            Arrive(goal);
        });
    }

    static void Arrive(Vector3 place)
    {
        AudioPlayer.PlaySound("firefly_fall");
        GoalManager.Instance.UpdateAllLeafFogGoalState();
        if (PrefabDB.Find("fx_LootBall_MapleLeaf_bao01").Alive()?.Create() is not { } burst) return;

        burst.WorldPosition = place;
        burst.Destroy(afterSeconds: SecondsOfBurst);
    }
}
