namespace Nimbrook;

public sealed partial class TomeTip
{
    static readonly string[] flowersToTap = ["Dreamflower_4", "Dreamflower_3"];

    /// <summary>Where the tip about two taps is told, arrows show what to tap.</summary>
    static void ShowDoubleTapArrowOnFlower()
    {
        if (Game.CurrentLevelID != Consts.LEVEL_START_3) return;

        foreach (string flower in flowersToTap)
            foreach (var one in DrawnObject.GetDefObject(flower)?.ToArray() ?? []) one.TryAddDoubleTapArrow();
    }
}
