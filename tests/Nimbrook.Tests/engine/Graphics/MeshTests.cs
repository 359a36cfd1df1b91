/*
 * Checks that Mesh.Build joins triangles into quads where it can and loses no surface. The number
 * of quads is compared first, then the area of the triangles with that of the quads built from
 * them.
 */
using System.Numerics;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class MeshTests
{
    static readonly Vector3[] square = [new(0, 1, 0), new(1, 1, 0), new(0, 0, 0), new(1, 0, 0), new(2, 0, 0)];

    /// <summary>
    /// Corners 1 and 2 are common in the first two cases, whatever corner a triangle starts with.
    /// The third case shares only corner 0, and in the fourth the last triangle is left over, so
    /// both need two quads.
    /// </summary>
    [Theory]
    [InlineData(new ushort[] { 0, 1, 2, 2, 1, 3 }, 1)]
    [InlineData(new ushort[] { 2, 0, 1, 1, 3, 2 }, 1)]
    [InlineData(new ushort[] { 0, 1, 2, 0, 3, 4 }, 2)]
    [InlineData(new ushort[] { 0, 1, 2, 2, 1, 3, 1, 4, 3 }, 2)]
    public void Two_triangles_with_a_common_edge_become_one_quad(ushort[] triangles, int quads)
    {
        var mesh = new Mesh();
        mesh.Set(square, [], [], triangles);
        var list = new QuadList();
        mesh.Build(list, texture: 1, 0, 0, 65535, 65535);

        Assert.Equal(quads, list.Count);
        Assert.Equal(Area(triangles), Area(list), 0.001f);
    }

    static float Area(ushort[] triangles)
    {
        float sum = 0;
        for (int i = 0; i < triangles.Length; i += 3) sum += Area(square[triangles[i]], square[triangles[i + 1]], square[triangles[i + 2]]);
        return sum;
    }

    static float Area(QuadList list)
    {
        float sum = 0;
        for (int i = 0; i < list.Corners.Length; i += 4)
        {
            // A quad is the triangles 0 1 2 and 2 1 3.
            Vector3 At(int corner) => new(list.Corners[i + corner].Position, 0);
            sum += Area(At(0), At(1), At(2)) + Area(At(2), At(1), At(3));
        }
        return sum;
    }

    static float Area(Vector3 a, Vector3 b, Vector3 c) => Vector3.Cross(b - a, c - a).Length() / 2;
}
