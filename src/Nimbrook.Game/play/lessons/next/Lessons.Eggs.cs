namespace Nimbrook;

// After the first lessons the player finds the next merges himself, for the eggs flash until the camp glows brightly enough.
public static partial class Lessons
{
    const int PowerOfFirstFlash = 2, PowerOfLastFlash = 3;
    const float SecondsBetweenFlashes = 1.6f;

    static double nextFlash;

    static void FlashEggs()
    {
        if (Time.Now < nextFlash || DrawnObject.TotalDragonPower is < PowerOfFirstFlash or > PowerOfLastFlash || IsSomethingGoingOn) return;

        nextFlash = Time.Now + SecondsBetweenFlashes;
        foreach (var (kind, all) in DrawnObject.DrawnObjectLists)
            if (kind.IsEgg && all.Count > DrawnObject.EnoughPartners && all.FindAll(static egg => egg.AvailableForGeneralUse) is { Count: > DrawnObject.EnoughPartners } eggs) eggs.ForEach(Flasher.FlashWhite);
    }
}
