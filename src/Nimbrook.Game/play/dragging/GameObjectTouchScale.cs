/*
 * Each Pressed or Hovered call grows the node a step and turns the frame work on. Once the calls
 * stop, OnFrame shrinks it to the scale noted at creation and turns itself off.
 */
namespace Nimbrook;

/// <summary>Swells a little under the finger or the pointer, and shrinks back.</summary>
public sealed class GameObjectTouchScale : Component, IGameObjectInputListener
{
    const float scalePerSecond = 2;
    const int FramesUntilShrinking = 4;

    public float maxScaleAddPressed = 0.35f, maxScaleAddHovered = 0.16f;

    Vector3 m_originalScale;
    int m_framesWithNoIncrease;

    protected override void OnCreated() => m_originalScale = Node.Scale;

    public void Pressed() => IncreaseScale(maxScaleAddPressed);
    public void Hovered() => IncreaseScale(maxScaleAddHovered);

    void IncreaseScale(float atMost)
    {
        IsOn = true;
        m_framesWithNoIncrease = 0;
        // The outer Max keeps a lower limit from shrinking it: pressed to 1.35 from 1, it stays
        // there when hovered, whose limit is 1.16.
        Node.Scale = Vector3.Max(Node.Scale, Vector3.Min(Node.Scale + new Vector3(scalePerSecond * Time.Delta), m_originalScale + new Vector3(atMost)));
    }

    protected override void OnFrame()
    {
        if (++m_framesWithNoIncrease < FramesUntilShrinking) return;

        // Max lands exactly on the original scale, so the comparison below can end it.
        Node.Scale = Vector3.Max(Node.Scale - new Vector3(scalePerSecond * Time.Delta), m_originalScale);
        if (Node.Scale == m_originalScale) IsOn = false;
    }

    void IGameObjectInputListener.On_GameObject_Held() => Pressed();
    void IGameObjectInputListener.On_GameObject_Hovered() => Hovered();
}
