namespace Nimbrook;

/// <summary>A pot of the feast, and what looks out of it.</summary>
public sealed class UI_T2024_JarItem : Component
{
    public Node _bg_selected = null!, winsBadge = null!;
    public Component_Vexa_DrawnObjectIcon thing = null!;
    public Label count = null!, wins = null!;

    int won;

    public void SetInfo(GoodsData goods)
    {
        thing.Show(goods.IconName);
        count.Text = goods.goodsCount > 1 ? $"x{goods.goodsCount}" : "";
    }

    public void ShowSelected(bool isSelected) => _bg_selected.IsOn = isSelected;

    /// <summary>In this run. More than once is worth telling.</summary>
    public void Win()
    {
        won++;
        winsBadge.IsOn = won > 1;
        wins.Text = $"{won}";
        Node.Get<Clips>()!.Play("hop");
    }

    public void ForgetWins() => (won, winsBadge.IsOn) = (0, false);
}
