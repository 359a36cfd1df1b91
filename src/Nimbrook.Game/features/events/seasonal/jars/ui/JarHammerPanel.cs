/*
 * Offers hammers for gems, for a daily clip and through the tasks, and shows how many the player
 * has. The party that a subclass names keeps the count and decides whether a purchase succeeds;
 * the panel only asks it and then plays the flight of a hammer. Purchases and the clip both end in
 * ShowGetHammerAnim, which reads the count again on landing.
 */
namespace Nimbrook;

/// <summary>The ways to more hammers: gems, one clip a day, and tasks.</summary>
public abstract class JarHammerPanel : PopupUIBase
{
    const float FlySeconds = 0.5f;

    public Label _label_ownHammerCount = null!, _card1_cost = null!, _card2_cost = null!;
    public Node _ownHammerIcon = null!, _tf_animRoot = null!, _prefab_animGo = null!, _card1_icon = null!, _card2_icon = null!, _card3_icon = null!,
        _card3_btn_adShow = null!, _card3_btn_nextTime = null!, _card3_btn_noAd = null!;

    readonly DoubleTap purchase = new();

    protected abstract JarActivity Party { get; }

    public override void InitPanel()
    {
        InitAsPopup();
        (_card1_cost.Text, _card2_cost.Text) = ($"{JarActivity.FiveHammerCost}", $"{JarActivity.OneHammerCost}");
    }

    public override void OnShowBegin()
    {
        bool hasClip = AdManager.CanShowAD(), isWatched = Party.IsTodayWatchAD;
        // Exactly one of the three is on: a clip already watched today wins over whether another
        // could be shown.
        _card3_btn_noAd.IsOn = !hasClip && !isWatched;
        _card3_btn_adShow.IsOn = hasClip && !isWatched;
        _card3_btn_nextTime.IsOn = isWatched;
        RefreshHammerCount();
    }

    void RefreshHammerCount() => _label_ownHammerCount.Text = $"{Party.GetHammerAmount}";

    public void Event_Buy5Hammer() => Buy(5, _card1_icon);
    public void Event_Buy1Hammer() => Buy(1, _card2_icon);

    void Buy(int count, Node from)
    {
        if (purchase.IsSecond || !Party.TryBuyHammers(count)) return;

        // Noted only after a purchase that succeeded, so a refused one does not count as the first
        // tap.
        purchase.NoteFirst();
        ShowGetHammerAnim(from);
    }

    public void Event_ShowAd()
    {
        if (!Party.IsTodayWatchAD) AdManager.PlayAd(AdManager.ADTag.Default, CompleteWatchAD);
    }

    void CompleteWatchAD()
    {
        // The party is told first, because the panel may be gone when the clip ends: the clip must
        // count even then, but no node may be touched any more.
        Party.WatchADToday();
        if (IsDestroyed) return;

        OnShowBegin();
        ShowGetHammerAnim(_card3_icon);
    }

    /// <summary>The tasks take its place.</summary>
    public void Event_GetMore() => UIManager.Instance.OpenUIPanel(Party.Names.TaskPanel, showUIType: ShowUIType.ReplaceFirst);

    /// <summary>Sideways evenly and down ever faster: a curve. When it lands, the number follows.</summary>
    void ShowGetHammerAnim(Node from)
    {
        var hammer = _prefab_animGo.Copy(_tf_animRoot);
        (hammer.IsOn, hammer.WorldPosition) = (true, from.WorldPosition);
        AudioPlayer.PlaySound("SFX_CoinTapped");
        Tween.Move(hammer, _ownHammerIcon.WorldPosition, FlySeconds, world: true).With(Ease.InQuad).Then(() =>
        {
            // The flying hammer is a copy made for this one flight, so it goes when it lands and
            // the model stays for the next.
            hammer.Destroy();
            RefreshHammerCount();
        });
    }
}

public sealed class UIPanel_HalloweenGetHammer : JarHammerPanel
{
    protected override JarActivity Party => Halloween2024Manager.Instance;
}

public sealed class UIPanel_ThanksgivingGetHammer : JarHammerPanel
{
    protected override JarActivity Party => Thanksgiving2024Manager.Instance;
}
