namespace Nimbrook;

/// <summary>A badge that says how much cheaper something is.</summary>
public sealed class UI_DiscountPanel : Component
{
    public Label _label_discount = null!;

    public void SetDiscount(string discount) => _label_discount.Text = discount;
    public void SetEnable(bool shown) => Node.IsOn = shown;
}
