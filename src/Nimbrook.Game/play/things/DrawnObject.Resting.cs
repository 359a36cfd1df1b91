/*
 * Keeps the pose that animations return to, split over two nodes: position belongs to the
 * animation target above, scale and rotation to the object's own node. RememberRest takes it once
 * both nodes are linked, and the restoring methods write it back.
 */
namespace Nimbrook;

// How it looks when no animation plays: what animations start from and ease back to.
public partial class DrawnObject
{
    /// <summary>
    /// The distance limit comes to 0.00001 units, and the turn limit to about 0.16 degrees.
    /// </summary>
    const float SamePlace = 1e-10f, SameTurn = 0.999999f;   // squared distance; cosine of half the angle

    public Vector3 m_restingScale = Vector3.One, m_originalScale = Vector3.One, m_originalPosition;
    public Quaternion m_originalRotation = Quaternion.Identity;

    /// <summary>
    /// Without an animation target it counts as resting. The absolute value is needed because a
    /// quaternion and its negative are the same rotation.
    /// </summary>
    public bool AtOriginalLocalTransform =>
        !m_localPositionAnimTarget
        || Vector3.DistanceSquared(m_localPositionAnimTarget.Position, m_originalPosition) < SamePlace
        && Math.Abs(Quaternion.Dot(Node.Rotation, m_originalRotation)) > SameTurn
        && Vector3.DistanceSquared(Node.Scale, m_restingScale) < SamePlace;

    void RememberRest()
    {
        m_restingScale = m_originalScale = Node.Scale;
        m_originalRotation = Node.Rotation;
        m_originalPosition = m_localPositionAnimTarget!.Position;
    }

    public void RestoreLocalPositionScaleRotation()
    {
        RestoreLocalScale();
        RestoreLocalRotation();
        if (m_localPositionAnimTarget) m_localPositionAnimTarget.Position = m_originalPosition;
    }

    public void RestoreLocalRotation() => Node.Rotation = m_originalRotation;
    public void RestoreLocalScale() => Node.Scale = m_restingScale;

    public void SetLocalScaleToXOnLargestSide(float largestSideTargetSize) => Globals.SetLocalScaleToXOnLargestSide(Node, largestSideTargetSize);

    /// <summary>Seen at the next restoring.</summary>
    public void ScaleRestingScale(float scaleAmount) => m_restingScale *= scaleAmount;
}
