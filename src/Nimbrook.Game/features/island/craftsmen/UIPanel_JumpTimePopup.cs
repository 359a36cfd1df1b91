namespace Nimbrook;

/// <summary>Ends a job for gems, shortens it by a film, or stops it.</summary>
public sealed partial class UIPanel_JumpTimePopup
{
    /// <param name="stop">None where it cannot be stopped.</param>
    /// <param name="finish">Charges what it costs, and answers what that was; below 0 when it could not be paid.</param>
    public static void Open(DrawnObject at, TimeStamp end, Action afterFilm, Action? stop, Func<int> finish) => NotBuilt.Yet("shortening a job");
}
