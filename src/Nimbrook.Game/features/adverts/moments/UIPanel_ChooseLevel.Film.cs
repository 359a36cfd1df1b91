namespace Nimbrook;

public sealed partial class UIPanel_ChooseLevel
{
    partial void LeftAtHome() => InterstitialAD.BackHome.ShowAD();
}
