namespace Nimbrook;

/// <summary>Opens the book. There is one as soon as somebody has hatched.</summary>
public sealed class UI_ElvesBook_Btn : Component
{
    static readonly List<UI_ElvesBook_Btn> all = [];

    public Node button = null!, pip = null!;

    public static void RefreshAll()
    {
        ElvesBook.Update();
        foreach (var one in all) one.Refresh();
    }

    void Refresh()
    {
        button.IsOn = ElvesBook.IsOpenToPlayer;
        pip.IsOn = ElvesBook.HasNews;
    }

    protected override void OnCreated() => all.Add(this);
    protected override void OnDestroyed() => all.Remove(this);

    public void Clicked() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_ElvesBook);
}
