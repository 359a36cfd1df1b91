namespace Nimbrook;

/// <summary>Small pictures of what a thing will give, one for each tap that is left. They hover over it, on the places below this node, as many as there are.</summary>
public sealed class TapsLeft_Visualizer : Component
{
    public float IconSize = 0.5f;                       // of its longer side

    const float AboveThing = 0.15f, InFront = -0.1f;

    readonly List<Node> free = [], taken = [];          // places
    DrawnObject? thing;
    int told = -1;

    protected override void OnCreated()
    {
        thing = Node.Above<DrawnObject>();
        foreach (var place in Node.Children) free.Add(place);
    }

    protected override void OnFrame()
    {
        if (!thing || thing.MatchState is MatchStateID.Icon or MatchStateID.DrawOnly || thing.Definition?.TapBehavior?.CreateOnTap?.GetDefaultLootPrefab() is not { } gift) IsOn = false;
        else if (thing.m_tapsLeft != told)
        {
            if (told < 0) Node.Position = new(0, thing.PositionTopCenter.Y - thing.Y + AboveThing, InFront);
            else if (thing.m_tapsLeft > told) AudioPlayer.PlaySound("SFX_ObjectGrowsOrMiscAppears");
            told = thing.m_tapsLeft;
            while (taken.Count < told && free.Count > 0) Show(Move(free, taken), gift);
            while (taken.Count > Math.Max(0, told)) Move(taken, free).IsOn = false;
        }
    }

    static Node Move(List<Node> from, List<Node> to)
    {
        var place = Globals.RandomElement(from)!;
        from.Remove(place);
        to.Add(place);
        return place;
    }

    /// <summary>A picture is made once and then only shown again.</summary>
    void Show(Node place, string gift)
    {
        place.IsOn = true;
        if (place.Below<DrawnObject>() == null && DrawnObject.CreateIcon_ForInWorld(gift).Result is { } icon)
        {
            icon.SetLocalScaleToXOnLargestSide(IconSize);
            icon.m_root!.Attach(place, keepWorld: false);
        }
        Tween.PunchScale(place, new(0.3f, 0.3f, 0), 0.4f);
    }
}
