namespace Nimbrook;

/// <summary>Dresses a whole figure for the feast of the day. All small dragons have the baby's head in other sizes, so what fits the one fits them all.</summary>
public sealed class Component_ClothesVisuals : Component
{
    const string Head = "Figure/body/head", ModelOfHats = "baby.head", Dragon = "dragon_";
    const float WidthOfHead = 1.19f;                    // in the world, of the figure for which scarves and bows were made
    const float BelowChin = 0.05f;
    const float Nearer = 0.00005f;                      // between the parts of a figure lie 0.0002

    static readonly string[] dressedAnyway = ["baby", "wick", "craftsman"];
    static readonly Material[] dyes = [.. Enumerable.Range(0, 6).Select(static i => new Material { Hue = i * 60 })];

    Sprite? skin, cloth;                                // once he is dressed

    /// <summary>Which feast it is turns out when the place is ready. At the very first start the hats may still be drawn.</summary>
    protected override void OnFrame()
    {
        if (Game.IsChangingScenes || FestiveDress.OfToday != null && Assets.Get<Picture>(ModelOfHats) is { IsDrawn: false }) return;

        IsOn = false;
        Dress();
    }

    void Dress()
    {
        if (FestiveDress.OfToday is not { } dress || Node.Child(Head) is not { } head || head.Get<Sprite>().Alive() is not { Picture: { } face } skin) return;
        if (Array.Exists(dressedAnyway, face.Address.StartsWith)) return;

        this.skin = skin;
        if (face.Address.StartsWith(Dragon, StringComparison.Ordinal) && Assets.Get<Picture>(ModelOfHats) is { } model)
        {
            float size = face.Size.X / model.Size.X;
            cloth = Equip(head, dress.Hat, new(0, model.Pivot.Y * size - face.Pivot.Y, -Nearer), size);
        }
        else cloth = Equip(head.Parent!, dress.Neck, head.Position + new Vector3(0, -BelowChin, Nearer), face.Size.X / WidthOfHead);
        Dye();
    }

    /// <summary>A shadow wears its own colour.</summary>
    internal void Dye()
    {
        if (cloth) cloth.SharedMaterial = Silhouette.Of(skin!).Alive() ?? DyeOf(skin!.Picture!.Address);
    }

    /// <summary>All of a kind wear the same, on the land, in the book and at a feast, also who is just blinking.</summary>
    static Material DyeOf(string face)
    {
        int sum = 0;
        foreach (char letter in face.Split('~')[0]) sum += letter;
        return dyes[sum % dyes.Length];
    }

    static Sprite Equip(Node part, string attachment, Vector3 at, float size)
    {
        var cloth = new Node(attachment, part) { Position = at, Scale = new(size, size, 1), Group = part.Group };
        var sprite = cloth.Add<Sprite>();
        sprite.Picture = Assets.Get<Picture>(attachment);
        if (part.Get<Sprite>() is { } worn) (sprite.Layer, sprite.Order) = (worn.Layer, worn.Order);
        return sprite;
    }
}
