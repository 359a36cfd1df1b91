namespace Nimbrook;

public static partial class Features
{
    static Feature Adverts() => new()
    {
        Gallery = [new(Consts.UIPanel_ADTicket, static () => UIManager.ShowNewUI(new UIPanelData_ADTicket(static () => { }, static () => { }, static () => { })))],
    };
}
