namespace Nimbrook.Engine;

/// <summary>A mesh, covered with a picture or plain.</summary>
public sealed class Shape : Drawing
{
    public Mesh? Mesh
    {
        get;
        set
        {
            field.Alive()?.Users.Remove(this);
            field = value;
            if (IsListed) value.Alive()?.Users.Add(this);
            Redraw();
        }
    }

    public Picture? Picture { get; set { field = value; Redraw(); } }

    internal override void Entered()
    {
        Mesh.Alive()?.Users.Add(this);
        Redraw();                                      // the mesh may have changed meanwhile
        base.Entered();
    }

    internal override void Left()
    {
        Mesh.Alive()?.Users.Remove(this);
        base.Left();
    }

    internal override void Build(QuadList quads)
    {
        if (Mesh == null) return;
        if (Picture == null) Mesh.Build(quads, Renderer.Plain, 0, 0, 0, 0);
        else Mesh.Build(quads, Picture.Texture, Picture.U0, Picture.V0, Picture.U1, Picture.V1);
    }
}
