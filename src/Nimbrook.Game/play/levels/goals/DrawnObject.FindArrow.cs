namespace Nimbrook;

// Somebody asked where it is.
public partial class DrawnObject
{
    const float SecondsOfFindArrow = 3, SecondsOfWords = 7;
    const float SizeOfGift = 0.62f;

    static Routine? endOfIntroduction;                  // of the last one

    /// <summary>An arrow stands over it for three seconds, or longer with a picture of what it gives. One that asks for a tap stays.</summary>
    public void TryAddGoalFindArrow(MatchObjectDefinition? gift = null)
    {
        if (m_tapArrow is { Name: PrefabDB.kPrefabName_BlueUseArrow }) TryRemoveTapArrow();
        if (InFog || MatchState == MatchStateID.BeingCarried || m_tapArrow) return;
        if (PrefabDB.Find(PrefabDB.kPrefabName_BlueUseArrow).Alive()?.Create() is not { } arrow) return;

        PutArrow(arrow);
        if (gift != null && PrefabDB.PictureOf(gift.PrefabName) is { } picture && arrow.Child("Gift") is { } bubble)
        {
            bubble.IsOn = true;
            var shown = bubble.Child("Thing")!.Get<Sprite>()!;
            shown.Picture = picture;
            shown.Node.Scale = new(SizeOfGift / MathF.Max(picture.Size.X, picture.Size.Y));
            shown.Node.Position -= new Vector3((picture.Size / 2 - picture.Pivot) * shown.Node.Scale.X, 0);
        }
        DelayInvoke.DelayDo(() => { if (arrow && m_tapArrow == arrow) TryRemoveTapArrow(); }, gift == null ? SecondsOfFindArrow : SecondsOfWords);
    }

    /// <summary>The plate tells what it is, as if it had been tapped. The sign in the mist speaks for itself, and what only shimmers through has none.</summary>
    internal void Introduce()
    {
        var (x, y) = Board.IndexAt(Position2D);
        if (InFog || Board.Instance.FoggedAt(x, y) || Selected || Node.Get<Component_FogArea>() || UI_TutorManager.Instance.IsTutoring()) return;

        endOfIntroduction?.Stop();
        if (AsksForChoice)
        {
            MasterObjectMover.Instance.SelectAgain(this);
            return;
        }

        Component_ObjectInfoBar.Show(this);
        endOfIntroduction = DelayInvoke.DelayDo(() => { if (!Selected) Component_ObjectInfoBar.Hide(this); }, SecondsOfWords);
    }
}
