using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>Has the sprite of its node fill the view, wherever the camera goes.</summary>
sealed class Backdrop : Component
{
    const float Margin = 1.06f;                         // for a camera that moves on in the same frame

    protected override void OnShown() => Follow();
    protected override void OnLateFrame() => Follow();

    void Follow()
    {
        if (Camera.Main.Alive() is not { } camera || Node.Get<Sprite>().Alive()?.Picture is not { } picture) return;

        var view = new Vector2((float)Screen.Width / Screen.Height, 1) * (camera.HalfHeight * 2 * Margin) / picture.Size;
        float scale = MathF.Max(view.X, view.Y);
        Node.Scale = new(scale, scale, 1);
        Node.WorldPosition = camera.Node.WorldPosition with { Z = Node.WorldPosition.Z };
    }
}
