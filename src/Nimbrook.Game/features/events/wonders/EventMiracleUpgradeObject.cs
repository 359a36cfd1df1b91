namespace Nimbrook;

/// <summary>Makes a wonder grow, where it stands, out of the pieces that its driftland has brought.</summary>
public sealed class EventMiracleUpgradeObject : DirectUpgradeObject
{
    const float SecondsToGrow = 3;

    bool _isTempleUpgrading;

    public EventLevelID EventId => EventMiracleC.EventOf(Owner.Definition!);

    internal override bool AlsoWhenEmpty => true;

    protected override Component_Vexa_DirectUpgrade? CreateUpgradeUI() =>
        Game.InHomeCampArea && !_isTempleUpgrading ? Component_Vexa_DirectUpgrade.ShowOver(this, Consts.WorldUI_EventMiracleUpgrade, EventMiracleC.Instance.Count(EventId, Price)) : null;

    public override void OnUpgradeClicked()
    {
        if (_isTempleUpgrading || Next is not { } next) return;

        UIManager.Instance.OpenUIPanel(Consts.UIPanel_EventWonder_UpgradeConfirm, afferentData: new UIPanel_EventWonder_UpgradeConfirmData
        {
            FromDef = Owner.Definition!,
            ToDef = next,
            LevelId = EventId,
            ConfirmCallback = Confirm,
            CloseCallback = HideButton,
        });
    }

    void Confirm()
    {
        HideButton();
        if (!EventMiracleC.Instance.CanUseFragmentCount(EventId, Price)) Toast.ShowTip(LanguageManager.GetText("Wonder/TooFew"), InfoTextColorID.Red, Toast.TextTypeID.Text);
        else if (!_isTempleUpgrading) UpgradeAfterDelay().Forget();
    }

    internal async Task UpgradeAfterDelay()
    {
        _isTempleUpgrading = true;
        try
        {
            Globals.CreateFromPrefabAt(PrefabDB.Find(PrefabDB.kPrefabName_Particles_SpeedUp), Owner.DrawnObjectPosition);
            AudioPlayer.PlaySound("SFX_TempleUpgrade");
            await Wait.Seconds(SecondsToGrow);
            if (Node && !Game.IsChangingScenes) Grow();
        }
        finally { _isTempleUpgrading = false; }
    }

    /// <summary>The pieces and the camp change in one step.</summary>
    void Grow()
    {
        if (Next is not { } next || Owner is not { Idle: true } owner || !owner.IsCanReplaceWith(next.PrefabName)) return;

        var (place, id, price) = (owner.DrawnObjectPosition, EventId, Price);
        bool hasGrown = false;
        OfferClaim.Run(() =>
        {
            if (!EventMiracleC.Instance.CanUseFragmentCount(id, price) || owner.DestroyAndReplaceWith(next, wasConstructed: false).Result == null) return;

            hasGrown = EventMiracleC.Instance.UseFragmentCount(id, price);
        });
        if (!hasGrown) return;

        Globals.CreateFromPrefabAt(PrefabDB.Find(PrefabDB.kPrefabName_Particles_OpenChest1), place);
        AudioPlayer.PlaySound("SFX_StarImpact");
        BrevinTween.ShakeCamera_VerticalImpact();
        QmAnalyticsHelper.TrackEventWonder("upgrade", next.PrefabName);
    }
}
