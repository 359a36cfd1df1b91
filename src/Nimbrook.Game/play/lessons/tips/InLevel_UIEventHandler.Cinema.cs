namespace Nimbrook;

public sealed partial class InLevel_UIEventHandler
{
    public QmCinematicController? QmCinematicController;
}
