namespace Nimbrook;

/// <summary>Lays clothes over the parts of the baby's figure. A piece is named like the look that it gives to a part: "body~cape" is seen on the body, "body~cape_back" behind it.</summary>
public sealed class Component_RigelBabyClothes : Component
{
    const string Figure = "baby", Behind = "_back";
    const float StepBehind = 0.0005f, StepNearer = 0.00001f;    // between the parts of a figure lie 0.0002

    readonly Dictionary<string, Node> clothesParts = new(StringComparer.OrdinalIgnoreCase);

    protected override void OnCreated()
    {
        var parts = new List<Sprite>();
        Node.AllBelow(parts, hidden: true);
        foreach (var piece in ClothesChangeManager.Instance.AllClothesDict.Values)
            foreach (string name in piece.ClothesParts)
            {
                if (clothesParts.ContainsKey(name) || parts.Find(part => part.Node.Name == name[..Math.Max(0, name.IndexOf('~'))]) is not { } part) continue;

                float depth = name.EndsWith(Behind, StringComparison.Ordinal) ? StepBehind : -StepNearer * (1 + (int)piece.clothType);
                var cloth = new Node(name, part.Node) { Position = new(0, 0, depth), IsOn = false, Group = part.Node.Group };
                var sprite = cloth.Add<Sprite>();
                (sprite.Picture, sprite.Layer) = (Assets.Get<Picture>($"{Figure}.{name}"), part.Layer);
                clothesParts.Add(name, cloth);
            }
    }

    public void ShowLocalClothes()
    {
        TakeOffAllClothes();
        foreach (var piece in ClothesChangeManager.Instance.WornHere) Wear(piece.ClothesParts);
    }

    public void TakeOffAllClothes()
    {
        foreach (var cloth in clothesParts.Values) cloth.IsOn = false;
    }

    public bool Wear(string[] names) => SetVisableRender(names, true);
    public bool TakeOff(string[] names) => SetVisableRender(names, false);

    /// <summary>False when one of them isn't there; the others change all the same.</summary>
    public bool SetVisableRender(string[] names, bool showVisible)
    {
        int found = 0;
        foreach (string name in names)
            if (clothesParts.TryGetValue(name, out var cloth))
            {
                cloth.IsOn = showVisible;
                found++;
            }
        return found > 0 && found == names.Length;
    }
}
