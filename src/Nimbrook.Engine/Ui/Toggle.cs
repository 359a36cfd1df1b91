namespace Nimbrook.Engine;

/// <summary>A switch. Of those with the same group number under one parent, one is on.</summary>
/// <remarks>Its picture may have two looks, "toggle_on" and "toggle_off"; a child named Check is seen while it is on.</remarks>
public sealed class Toggle : Component
{
    bool value;

    public bool Value { get => value; set { this.value = value; Show(); if (value) TurnOthersOff(); } }
    public int Group { get; set; }                          // 0: on its own
    public Action<bool>? Changed { get; set; }              // by the player

    internal override void Entered() { Node.On().Taps = Tap; Show(); }

    void Tap()
    {
        if (Group != 0 && value) return;
        Value = !value;
        Changed?.Invoke(value);
    }

    void TurnOthersOff()
    {
        if (Group == 0 || !Node || Node.Parent.Alive() is not { } parent) return;
        foreach (var child in parent.Children)
            if (child.Get<Toggle>() is { value: true } other && other != this && other.Group == Group)
            {
                other.Value = false;
                other.Changed?.Invoke(false);
            }
    }

    void Show()
    {
        if (!Node) return;
        if (Node.Child("Check").Alive() is { } check) check.IsOn = value;
        if (Node.Get<Image>() is not { } image) return;
        if (image.PictureName.EndsWith("_on") || image.PictureName.EndsWith("_off"))
            image.PictureName = image.PictureName[..image.PictureName.LastIndexOf('_')] + (value ? "_on" : "_off");
    }
}
