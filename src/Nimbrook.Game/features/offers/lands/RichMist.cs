namespace Nimbrook;

/// <summary>
/// Golden mist of the camp. It invites to a look once the camp glows brightly enough, but not on the first day, and never to land that costs gems.
/// </summary>
sealed class RichMist(Component_FogArea area) : MistKey(area)
{
    const string KnownGlow = "RichLand_Glow";           // at which the player has heard of all that was in reach
    const float SecondsOfJoy = 3;                       // over who has come, or until other mist begins to lift

    float? besideIcon;                                  // where the number stands

    bool IsInviting => Area.IsOffered && !GlobalPackManager.IsNewcomer && ExLandC.Under(Area) is { BillingId: > 0 };

    public static RichMist? Over(Component_FogArea area) => Array.Exists(ExLandC.Lands, land => land.Goal == area.m_fogGoal?.GoalType) ? new(area) : null;

    public override void ShowInTurn() => Area.ShowSign(IsInviting);

    /// <summary>The camp glows brighter. When that is enough for more rich land the view goes there, as it does for land that opens, but once.</summary>
    public static async Task ShowWhatIsInReach()
    {
        int known = LocalSaveManager.GetInt(KnownGlow, 0);
        if (!Game.InHomeCampArea || Board.Instance.m_fogMap!.FogAreas.Values.Where(area => area.Need > known && area.Key is RichMist { IsLocked: true, IsInviting: true }).MaxBy(static area => area.Need) is not { } land) return;

        LocalSaveManager.SetInt(KnownGlow, DrawnObject.TotalDragonPower);
        land.SetVisibilityBasedOnChainFog();
        await Wait.Seconds(SecondsOfJoy);
        await Wait.Until(static () => !Game.IsMistOpening && !MasterObjectMover.IsDraggingObject);
        if (land && Game.InHomeCampArea && !land.IsWholeInView) land.BeFound();
    }

    public override void Tapped()
    {
        BrevinTween.PunchScale(Area.m_drawnObject, nameof(Tapped));
        ExLandC.Instance.Offer(Area);
    }

    /// <summary>The invitation stands in place of the Glow that it asked for, and the Glow again when the camp has lost some.</summary>
    public override void Write()
    {
        Area.LockIcon.Alive()?.IsOn = false;
        if (!Area.TextObjectToggler) return;

        var place = Area.TextObjectToggler!.Node.Position;
        besideIcon ??= place.X;
        Area.TextObjectToggler.Node.Position = place with { X = IsLocked ? 0 : besideIcon.Value };     // there is none in front of it then
        if (!IsLocked) return;

        Area.TextObjectToggler.Node.IsOn = true;
        Area.TextObjectToggler.Text = LanguageManager.GetText("Mist/Look");
        Area.InfoIcon.Alive()?.IsOn = false;
    }
}
