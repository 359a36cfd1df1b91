namespace Nimbrook;

/// <summary>Looks a little different each time it is made.</summary>
public sealed class Component_RandomizedSprite : Component
{
    public Sprite spriteRenderer = null!;
    public List<string> sprites = [];                   // names of pictures

    protected override void OnCreated()
    {
        var pictures = sprites.Select(Assets.Get<Picture>).Where(static picture => picture != null).ToList();
        if (pictures.Count > 0) spriteRenderer.Picture = Globals.RandomElement(pictures);
    }
}
