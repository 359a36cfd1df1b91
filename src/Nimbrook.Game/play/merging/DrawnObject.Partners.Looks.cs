namespace Nimbrook;

// Before it is dropped, its partners show what would merge, and a number how many.
public partial class DrawnObject
{
    const string MergeTipTemplate = "Prefabs/WorldUI/SceneWorldUITitle_MergeTipNum";

    Node? mergeTip;

    void AddVisualsToPotentialMatchPartners()
    {
        ObjectAnim.PlayPotentialMatch_OnOwner(this);
        foreach (var one in MatchPartners!) one.AddVisualsAsAMatchPartner(this);
    }

    void AddVisualsAsAMatchPartner(DrawnObject master)
    {
        HighlightGreen(forMatch: true);
        ObjectAnim.PlayPotentialMatch(master, this, master.m_targetMetaCell);
    }

    void SetMergeTip(int count)
    {
        if (!mergeTip && Assets.Has<Template>(MergeTipTemplate)) mergeTip = Assets.Get<Template>(MergeTipTemplate)!.Create(m_root);
        if (mergeTip && mergeTip.Get<WorldUI_MergeTipNum>() is { } tip) tip.SetInfo(count);
    }

    void DestroyMergeTipNumObj()
    {
        mergeTip.Alive()?.Destroy();
        mergeTip = null;
    }
}
