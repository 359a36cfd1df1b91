namespace Nimbrook;

/// <summary>A button that says what it does or what it costs.</summary>
public sealed class UI_CommonButton : Component
{
    const float MakeRoomForGem = 13;            // units a letter of the price

    public Node _btn_main = null!, _tf_root = null!, _sp_gem = null!;
    public Label _label_btnName = null!;

    public void SetLabel(string text)
    {
        _label_btnName.Text = text;
        _sp_gem.IsOn = false;
    }

    public void SetMainAction(Action? action) => _btn_main.On().Tapped = _ => action?.Invoke();
    public void SetEnable(bool shown) => Node.IsOn = shown;

    /// <summary>In gems, or in money.</summary>
    public void SetPrice(string price, bool gemPrice)
    {
        _label_btnName.Text = gemPrice ? price : CnConst.Common.RMB.Replace("{0}", price);
        _sp_gem.IsOn = gemPrice;
        _tf_root.Position = new(gemPrice ? MakeRoomForGem * price.Length : 0, 0, 0);
    }
}
