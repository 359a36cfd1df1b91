namespace Nimbrook;

/// <summary>The film begins by itself in a moment.</summary>
public sealed class ModalDefinition_AutoAD : ModalDefinition_AD
{
    public ModalDefinition_AutoAD(string titleStr, string DescStr, AdManager.ADTag adTag, Action clickPlayBtnCB, Action? clickCancelBtnCB = null) : base(titleStr, DescStr, adTag, clickPlayBtnCB, clickCancelBtnCB) =>
        DelayTime = 1;
}
