namespace Nimbrook.Art;

/// <summary>Only this part of a shape is drawn. What lies around it is there as before.</summary>
sealed class Section(Shape whole, Bounds part) : Shape
{
    public override Bounds Bounds => part;

    public override Wide Measure(in Vec p, Surface? paint) => whole.Measure(p, paint);

    internal override Shape Bare() => new Section(whole.Bare(), part);

    internal override int Parts => whole.Parts;

    internal override Shape Near(Vector3 centre, float radius) => whole.Near(centre, radius);
}
