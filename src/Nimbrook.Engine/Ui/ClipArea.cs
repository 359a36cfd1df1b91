using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>The rectangle in the world that a panel shows. All drawings of the panel share one, so it may move every frame.</summary>
sealed class ClipArea
{
    public Vector2 Min, Max;
}
