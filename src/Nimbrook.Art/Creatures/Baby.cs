using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>The smallest brookling of the nursery. It sits, and reaches for whatever it wishes for.</summary>
static partial class Baby
{
    const float Facing = -8;

    public static readonly Rig[] Rigs = [new("baby", Parts) { View = View.Figure with { PixelsPerUnit = 420 } }];

    static readonly Vector3 rightHand = new(0.13f, -0.06f, 0.12f), leftHand = new(-0.15f, 0.11f, 0.1f);
    static readonly Material skin = new(Palette.Water) { Soft = 0.5f, Gloss = 0.22f, Tight = 0.35f };

    static RigPart[] Parts()
    {
        var romper = Stuff.Petal(Palette.Sun).Marked(Palette.White, Patterns.Dots(
            new(0, 0.24f, 0), new(-0.5f, 0.3f, 1, 17), new(0.5f, 0.2f, 1, 17), new(0.05f, -0.1f, 1, 17), new(-0.8f, -0.3f, 0.8f, 17), new(0.85f, -0.4f, 0.8f, 17)));
        RigPart[] parts =
        [
            new("tail", "body", new(0.14f, 0.12f, -0.1f), Tail()),
            new("body", "", new(0, 0.08f, 0), Torso().Painted(romper) + Ruff(Palette.White) + Leaf(0.15f, 0.1f, 0.02f).Painted(Stuff.Leaf).Leaned(-20).At(-0.02f, 0.2f, 0.22f)),
            new("leg_right", "body", new(0.14f, 0.1f, 0.1f), Leg(romper).At(0.18f, 0.1f, 0.12f)), new("leg_left", "body", new(-0.14f, 0.1f, 0.1f), Leg(romper).At(-0.18f, 0.1f, 0.12f)),
            new("arm_right", "body", new(0.19f, 0.36f, 0.05f), Arm(romper, rightHand).At(0.19f, 0.36f, 0.05f)),
            new("arm_left", "body", new(-0.19f, 0.37f, 0.05f), Arm(romper, leftHand).At(-0.19f, 0.37f, 0.05f)),
        ];
        var face = Dragons.Rigs.First(static r => r.Name == "dragon_brook_1").Parts().Where(static p => p.Name.StartsWith("head"))
            .Select(static p => p with { Joint = new(0, 0.42f, 0), Shape = p.Shape.Turned(16).At(0, 0.11f, 0.02f) });
        var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitY, Facing * MathF.PI / 180);
        return [.. Dressed([.. parts.Select(p => p with { Shape = p.Shape.Turned(Facing), Joint = Vector3.Transform(p.Joint, turn) }), .. face])];
    }

    static Shape Torso(float wider = 0) => Melt(0.05f, Egg(0.25f + wider, 0.23f + wider, 0.22f + wider).At(0, 0.22f), Ball(0.14f + wider).At(0, 0.39f));

    static Shape Ruff(Tint colour) => Around(9, _ => Egg(0.075f, 0.028f, 0.06f).Painted(Stuff.Petal(colour)).Tipped(24).At(0, 0.43f, 0.14f));

    static Shape Tail() =>
        Tube(new(0.1f, 0.12f, -0.1f, 0.1f), new(0.28f, 0.07f, -0.08f, 0.075f), new(0.42f, 0.12f, 0, 0.05f), new(0.46f, 0.22f, 0.02f, 0.03f)).Painted(skin)
        + Crests.Fin(Palette.Teal).At(0.46f, 0.22f, 0.02f);

    static Shape Leg(Material cloth) => Rod(new(0, 0, -0.08f), new(0.03f, 0, 0.1f), 0.1f, 0.095f).Painted(cloth) + Sole().Leaned(-10).At(0.04f, 0.02f, 0.19f);

    /// <summary>With three toes.</summary>
    static Shape Sole() =>
        Egg(0.105f, 0.12f, 0.06f).Painted(skin)
        + Egg(0.055f, 0.05f, 0.02f).Painted(Stuff.Petal(Palette.Blush)).At(0, -0.02f, 0.05f)
        + All(Enumerable.Range(-1, 3).Select(i => Ball(0.024f).Painted(Stuff.Petal(Palette.Blush)).At(i * 0.052f, 0.064f - 0.012f * MathF.Abs(i), 0.046f)));

    static Shape Arm(Material cloth, Vector3 hand) => Rod(default, hand * 0.6f, 0.07f, 0.072f).Painted(cloth) + Rod(hand * 0.6f, hand, 0.052f, 0.058f).Painted(skin);
}
