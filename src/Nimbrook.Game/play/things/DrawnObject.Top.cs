namespace Nimbrook;

public partial class DrawnObject
{
    /// <summary>How far its picture rises above the place on which it stands. Asked for once: it changes while the thing trembles.</summary>
    internal float TopAboveRoot => DrawnCenter.Y + HalfHeight - Y;
}
