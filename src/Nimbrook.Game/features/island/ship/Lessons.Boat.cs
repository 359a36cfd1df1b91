namespace Nimbrook;

public static partial class Lessons
{
    internal static Lesson OfJetty => new(static () => Once(!IsUnderMist(FogGroupID.Z3))) { Teach = OldJetty.Teach };
}
