namespace Nimbrook;

/// <summary>Asks whether to watch a film. All texts are in the player's language.</summary>
/// <param name="clickPlayBtnCB">When the film was watched to its end, or a ticket given for it.</param>
/// <param name="timeSpan">What the film shortens, for chests.</param>
public class ModalDefinition_AD(
    string titleStr,
    string DescStr,
    AdManager.ADTag adTag,
    Action clickPlayBtnCB,
    Action? clickCancelBtnCB = null,
    TimeSpan timeSpan = default) : ModalDialogDefinition(Consts.UIPanel_AdConfirm)
{
    public readonly string titleStr = titleStr, DescStr = DescStr;
    public readonly AdManager.ADTag adTag = adTag;
    public readonly Action clickPlayBtnCB = clickPlayBtnCB;
    public readonly Action? clickCancelBtnCB = clickCancelBtnCB;
    public readonly TimeSpan timeSpan = timeSpan;

    /// <summary>Seconds until the film begins by itself; 0 waits for the player.</summary>
    public float DelayTime { get; protected init; }

    public ModalDefinition_AD(string DescStr, AdManager.ADTag adTag, Action clickPlayBtnCB, Action? clickCancelBtnCB = null)
        : this(LanguageManager.GetText("Script/RV_VideoRewards_Button"), DescStr, adTag, clickPlayBtnCB, clickCancelBtnCB) { }
}

/// <summary>The same with more time, and a button to refuse it.</summary>
public sealed class ModalAutoToAdDefinition : ModalDefinition_AD
{
    public ModalAutoToAdDefinition(
        string headerText,
        string bodyText,
        float delaySeconds,
        AdManager.ADTag adTag,
        Action watched,
        Action? eventCancelled = null) : base(headerText, bodyText, adTag, watched, eventCancelled) =>
        (DelayTime, PrefabName) = (delaySeconds, Consts.UIPanel_AutoToAd);
}
