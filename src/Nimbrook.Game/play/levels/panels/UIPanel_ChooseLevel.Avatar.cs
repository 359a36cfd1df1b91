namespace Nimbrook;

// The player's picture stands at the islet that comes next, and walks there from the one before.
public sealed partial class UIPanel_ChooseLevel
{
    const float AboveIslet = 88, AboveClock = 140, LengthOfHop = 130, HeightOfHop = 70, SecondsOfHop = 0.26f;
    const int MostHops = 6;

    public Node avatar = null!;
    public Node btnNextStar = null!;

    int chosen;                                         // the place that was looked at last

    Vector3 Above(ChooseLevelPageItem place) => place.Node.Position + place.Node.Parent!.Position + new Vector3(0, place.LevelData is { IsChallenge: true } ? AboveClock : AboveIslet, 0);

    void StandAt(ChooseLevelPageItem? place)
    {
        avatar.IsOn = place != null;
        avatar.Index = wrapContent.Children.Count - 1;  // before the pages
        if (place != null) avatar.Position = Above(place);
    }

    IEnumerator<Wait> Walk(ChooseLevelPageItem to)
    {
        Vector3 from = avatar.Position, way = Above(to) - from;
        int hops = Math.Clamp((int)MathF.Round(way.Length() / LengthOfHop), 1, MostHops);
        scrollView.GlideTo(OffsetOf(to), hops * SecondsOfHop);
        for (int hop = 1; hop <= hops; hop++)
        {
            Vector3 start = avatar.Position, end = from + way * hop / hops;
            Tween.Along(avatar, [start, (start + end) / 2 + new Vector3(0, 2 * HeightOfHop, 0), end], SecondsOfHop);
            AudioPlayer.PlaySound("SFX_ButtonClick1");
            yield return Wait.Seconds(SecondsOfHop);
        }
        avatar.Position = Above(to);
    }

    /// <summary>From the one that was looked at last onwards, then from the beginning.</summary>
    internal int? SearchStarNearBy()
    {
        int last = unlockLevelData.maxUnlockLevelIndex;
        for (int step = 1; step <= last; step++)
        {
            int place = (chosen + step - 1) % last + 1;
            if (places.ContainsKey(place) && LevelManager.Instance.GetActiveLevelData(place) is { HasEmptyStar: true } level && level.IsUnLock()) return place;
        }
        return null;
    }

    /// <summary>To the next islet with a star left.</summary>
    public void Event_JumpTpEmptyStarLevel()
    {
        if (SearchStarNearBy() is { } place && places[place].LevelData != null) Choose(places[place]);
    }
}
