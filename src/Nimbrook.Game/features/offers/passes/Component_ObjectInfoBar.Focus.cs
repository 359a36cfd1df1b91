namespace Nimbrook;

// With the focus pass everybody works on what the player shows them.
public sealed partial class Component_ObjectInfoBar
{
    public Image WorkWorkBtn = null!;                   // filled by the template

    partial void CheckWorkWorkBtnState(MatchObjectDefinition kind)
    {
        WorkWorkBtn.Node.IsOn = kind.HarvestLoot != null && !Game.InDemonIsland && !GameCfgC.IsBlockPayment() && !UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_ItemStore);
        WorkWorkBtn.PictureName = kind == ConcentrateWorkC._workTarget ? "round_yellow" : "round_green";
    }

    public void SetWorkWork()
    {
        if (m_activeInfoObject.Alive() is not { Definition: { } kind }) return;

        if (ConcentrateWorkC.IsBuyAndValid) ConcentrateWorkC.SetToConcentrateWork(kind);
        else Toast.ShowTip(CnConst.Common.ConcentrateWorkTip, InfoTextColorID.Yellow, Toast.TextTypeID.Text);
        CheckWorkWorkBtnState(kind);
    }
}
