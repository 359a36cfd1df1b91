namespace Nimbrook;

public sealed partial class LevelManager
{
    partial void ComeHomeFromIslet() => InterstitialAD_FinishLevel.Instance.ShowAD();
}
