namespace Nimbrook;

/// <summary>On a thing that waits for a craftsman. When all are busy and a magic one could come, it shows him.</summary>
public sealed class Component_BuildDelayIcon : Component
{
    static readonly List<Component_BuildDelayIcon> all = [];
    static bool isDirty;

    public Node redIcon = null!, redWorkerIcon = null!; // filled by the template

    /// <summary>Somebody has begun, ended or come.</summary>
    public static void SetDirty()
    {
        if (isDirty || all.Count == 0) return;

        isDirty = true;
        DelayInvoke.DelayDo(RefreshAll, 0);             // once, however many say so in this frame
    }

    static void RefreshAll()
    {
        isDirty = false;
        bool isMagicWanted = UIHelper.IsCanUseBoostWR;
        foreach (var icon in all) icon.Refresh(isMagicWanted);
    }

    void Refresh(bool isMagicWanted) => (redIcon.IsOn, redWorkerIcon.IsOn) = (!isMagicWanted, isMagicWanted);

    protected override void OnShown()
    {
        all.Add(this);
        Refresh(UIHelper.IsCanUseBoostWR);
    }

    protected override void OnHidden() => all.Remove(this);
}
