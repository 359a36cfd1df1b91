namespace Nimbrook;

/// <summary>Up to three faces behind each other. A tap spreads them out.</summary>
public sealed class Component_Vexa_FriendNode : Component
{
    const int MostFaces = 3;
    const float SizeOfFace = 0.46f, CollapsedDistance = 8, ExpandedDistance = 35, SecondsToMove = 0.3f;

    readonly List<Component_Vexa_CampProfilePic> profilePics = [];
    bool isExpanded;

    public void Init(IReadOnlyList<string> pictures)
    {
        foreach (string picture in pictures.Take(MostFaces))
        {
            var face = Assets.Get<Template>("Profile/Face")!.Create(Node).Get<Component_Vexa_CampProfilePic>()!;
            face.Init(picture);
            face.Node.Scale = new(SizeOfFace, SizeOfFace, 1);
            face.Node.Position = PositionAt(profilePics.Count);
            face.Node.Index = 0;                        // the first one lies on top
            profilePics.Add(face);
        }
        if (profilePics.Count > 1) Node.On().Tapped = _ => OnNodeTapped();
    }

    Vector3 PositionAt(int index) => new((CollapsedDistance + (isExpanded ? ExpandedDistance : 0)) * index, 0, 0);

    void OnNodeTapped()
    {
        isExpanded = !isExpanded;
        for (int i = 0; i < profilePics.Count; i++) Tween.Move(profilePics[i].Node, PositionAt(i), SecondsToMove).With(Ease.OutBack);
        AudioPlayer.PlaySound("SFX_Friend_MapToggleGroupExpand");
    }
}
