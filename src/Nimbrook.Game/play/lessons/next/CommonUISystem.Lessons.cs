namespace Nimbrook;

public sealed partial class CommonUISystem
{
    partial void CheckTutorials() => Lessons.EnterPlace();
}
