namespace Nimbrook;

// Some things are explained when the first of them appears.
public partial class DrawnObject
{
    const float SecondsUntilExplained = 1.5f;

    void TryShowCreationDialog(MatchObjectDefinition def)
    {
        if (!Dead && m_metaCell?.Anchor.Fogged != true && TomeTip.GetTip(def.OnCreatedDialogID) is { } tip && tip.IsCanShow()) Explain(tip).Forget();
    }

    /// <summary>When nothing else is being told, and a wish egg only when it is in sight: it may have come anywhere. What is gone needs no more words.</summary>
    internal async Task Explain(TomeTip tip)
    {
        await Wait.Seconds(SecondsUntilExplained);
        bool isWishEgg = tip.ID == nameof(GameTipTypeID.Tip_SoulEgg3);
        await Wait.Until(() => IsDestroyed || Game.GameState == GameStateID.InLevel && !TomeTip.IsShowing && !UIManager.HasUI() && (!isWishEgg || CameraManager.Instance.Shows(Position2D)));
        if (IsDestroyed
            || !(isWishEgg
                ? TomeTip.Tell(tip.ID, static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_NewFunctionTips_SoulEgg, UILayer.Popup), "Mist/How")
                : tip.Show(null, showNow: false)))
            return;

        await Wait.Until(() => IsDestroyed || !tip.IsOnDisplay);
        if (tip.IsOnDisplay) TomeTip.ForceComplete();
    }
}
