namespace Nimbrook;

/// <summary>Hangs a leaf on the great tree for each leaf land that is open. The others are pale places.</summary>
public sealed class LeafCrown : Component
{
    const float LeafSize = 1.9f;
    const float Middle = 400;                           // of the crown, above the foot
    static readonly Color pale = new(0.66f, 0.45f, 0.25f, 0.35f);

    static readonly string[] kinds = ["leaf_maple", "leaf_oak", "leaf_ginkgo", "leaf_birch", "leaf_rowan", "leaf_golden"];

    static readonly (float X, float Y)[] places =       // from the foot; the lower ones come first
    [
        (-396, 330), (-270, 352), (270, 352), (396, 330), (-436, 446), (-306, 462), (-170, 446), (170, 446), (306, 462), (436, 446),
        (-394, 566), (-262, 576), (-130, 560), (0, 548), (130, 560), (262, 576), (394, 566), (-280, 688), (-144, 682), (0, 668), (144, 682), (280, 688), (-74, 760), (74, 760),
    ];

    protected override void OnStarted()
    {
        int open = Board.Exists && Board.Instance.m_fogMap is { } mist ? mist.GetLeafMapUnlockedCellCount : 0;
        for (int i = 0; i < places.Length; i++)
        {
            var (x, y) = places[i];
            var leaf = new Node("Leaf", Node) { Position = new(x, y, 0), Scale = new(LeafSize), Turn = MathF.Atan2(-x, y - Middle) * 50 / MathF.PI * 2 };
            var picture = leaf.Add<Image>();
            picture.PictureName = kinds[i * 7 % kinds.Length];
            picture.Color = i < open ? Color.White : pale;
        }
    }
}
