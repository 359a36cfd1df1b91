namespace Nimbrook;

// After the first lessons the player finds the next merges himself, for the eggs hop until the camp glows brightly enough.
public static partial class Lessons
{
    const int PowerOfLastHop = 3;
    const float SecondsBetweenEggHops = 3;

    static double nextHop;

    static void HopEggs()
    {
        if (Time.Now < nextHop || DrawnObject.TotalDragonPower > PowerOfLastHop || IsSomethingGoingOn) return;
        if (IsAhead(DrawnObject.TotalDragonPower == 0 ? TutorStep.SD_DragonEggs : TutorStep.SD_TapBall_02)) return;

        nextHop = Time.Now + SecondsBetweenEggHops;
        foreach (var (kind, all) in DrawnObject.DrawnObjectLists)
            if (kind.IsEgg
                && all.Count > DrawnObject.EnoughPartners
                && all.FindAll(static egg => egg.AvailableForGeneralUse) is { Count: > DrawnObject.EnoughPartners } eggs)
                eggs.ForEach(ObjectAnim.PlaySpawnedSomething);
    }
}
