using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>A value from 0 to 1. A child image named Fill covers this share of its rectangle; a child named Thumb stands there and can be moved.</summary>
public sealed class Slider : Component
{
    float value;

    public float Value { get => value; set { this.value = Math.Clamp(value, 0, 1); Show(); } }
    public int Steps { get; set; }                          // 0: any value
    public Action<float>? Changed { get; set; }             // by the player

    internal override void Entered()
    {
        if (Node.Child("Thumb").Alive() != null) Node.On().Follows = Follow;
        Show();
    }

    void Follow(Vector2 world)
    {
        if (Track is not { Width: > 0 } track) return;

        var point = Node.FromWorld(new(world, 0));
        float wanted = Math.Clamp((point.X - track.Left) / track.Width, 0, 1);
        if (Steps > 1) wanted = MathF.Round(wanted * (Steps - 1)) / (Steps - 1);
        if (wanted == value) return;

        Value = wanted;
        Changed?.Invoke(value);
    }

    void Show()
    {
        if (!Node) return;
        if (Node.Child("Fill").Alive()?.Get<Image>() is { } fill) fill.Amount = value;
        if (Node.Child("Thumb").Alive() is { } thumb && Track is { } track) thumb.Position = thumb.Position with { X = track.Left + track.Width * value };
    }

    /// <summary>Where the thumb may go: along the fill, else along the own rectangle.</summary>
    Rect? Track
    {
        get
        {
            if (Node.Child("Fill").Alive() is { } fill && fill.Get<Image>() is { } bar)
                return bar.Area is var area ? new(area.Left + fill.Position.X, area.Bottom + fill.Position.Y, area.Right + fill.Position.X, area.Top + fill.Position.Y) : null;
            return Node.Get<Widget>().Alive()?.Area;
        }
    }
}
