namespace Nimbrook.Engine;

/// <summary>What stands behind the colon: the components that a kind of node has, and what its first value means.</summary>
static class NodeKinds
{
    /// <summary>These work on the picture of their node.</summary>
    static readonly HashSet<Type> onPicture = [typeof(Button), typeof(Toggle), typeof(Slider), typeof(TextField), typeof(ScrollView)];

    public static bool Knows(string kind) => TypeNames.Component(kind) != null;

    public static void Make(NodePlan node, string kind, Spot spot)
    {
        if (TypeNames.Component(kind) is { } type) node.GetOrAdd(type);
        else spot.Report($"there is no kind {kind}", kind);
    }

    /// <summary>
    /// The text of a label ("@Key" for a translated one) or the name of a picture. A node that has neither passes it on to what it
    /// is made of: its children Text and Icon.
    /// </summary>
    public static void ApplyValue(NodePlan node, string value, Spot spot)
    {
        if (node.Part(typeof(Label)) is { } label)
        {
            bool isTerm = value.StartsWith('@');
            Put(label, isTerm ? nameof(Label.Term) : nameof(Label.Text), isTerm ? value[1..] : value);
            return;
        }

        var picture = value.StartsWith('@') ? null : Assets.Get<Picture>(value);
        if (picture != null && node.Child("Icon") is { } icon && icon.Part(typeof(Image)) is { } iconImage) Put(iconImage, nameof(Image.PictureName), value);
        else if (picture == null && node.Child("Text") is { } text && text.Part(typeof(Label)) != null) ApplyValue(text, value, spot);
        else if (node.Part(typeof(Sprite)) is { } sprite) PutPicture(sprite, picture, value, spot);
        else if (node.Part(typeof(Particles)) is { } particles) PutPicture(particles, picture, value, spot);
        else if (node.Part(typeof(Shape)) is { } shape) PutPicture(shape, picture, value, spot);
        else if (node.Part(typeof(Voice)) is { } voice) Put(voice, nameof(Voice.Sound), Assets.Get<Sound>(value));
        else if (node.Part(typeof(Image)) != null || node.Parts.Exists(part => onPicture.Contains(part.Type)))
        {
            if (picture == null && Assets.Atlases.Count > 0) spot.Report($"there is no picture {value}", value);
            var image = node.Part(typeof(Image));
            if (image == null) node.Parts.Insert(0, image = new(typeof(Image)));
            Put(image, nameof(Image.PictureName), value);
        }
        else spot.Report($"nothing here takes \"{value}\"", value);
    }

    static void PutPicture(PartPlan part, Picture? picture, string name, Spot spot)
    {
        if (picture != null) Put(part, "Picture", picture);
        else if (Assets.Atlases.Count > 0) spot.Report($"there is no picture {name}", name);
    }

    static void Put(PartPlan part, string member, object? value)
    {
        if (TemplateMember.Of(part.Type, member) is { } known) part.Set(known, value);
    }
}
