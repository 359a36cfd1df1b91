namespace Nimbrook;

partial class EventsList
{
    public static bool IsOpen => open.Alive() != null;
}
