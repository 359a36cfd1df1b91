namespace Nimbrook;

/// <summary>
/// Golden mist of the camp. It invites to a look once the camp glows brightly enough, but not on the first day, and never to land that costs gems.
/// </summary>
sealed class RichMist(Component_FogArea area) : MistKey(area)
{
    const string KnownGlow = "RichLand_Glow";           // at which the player has heard of all that was in reach
    const float SecondsOfJoy = 3, SecondsOfLook = 4;    // over who has come, or until other mist begins to lift; at the land
    const float StillThere = 1;

    float? besideIcon;                                  // where the number stands

    bool IsInviting => Area.IsOffered && !GlobalPackManager.IsNewcomer && ExLandC.Under(Area) is { BillingId: > 0 };

    public static RichMist? Over(Component_FogArea area) => Array.Exists(ExLandC.Lands, land => land.Goal == area.m_fogGoal?.GoalType) ? new(area) : null;

    public override void ShowInTurn() => Area.ShowSign(IsInviting);

    /// <summary>The camp glows brighter. When that is enough for more rich land the view goes there once and comes back, unless the player has moved it.</summary>
    public static async Task ShowWhatIsInReach()
    {
        int known = LocalSaveManager.GetInt(KnownGlow, 0);
        if (!Game.InHomeCampArea
            || Board.Instance.m_fogMap!.FogAreas.Values
                .Where(area => area.Need > known && area.Key is RichMist { IsLocked: true, IsInviting: true }).MaxBy(static area => area.Need) is not { } land)
            return;

        LocalSaveManager.SetInt(KnownGlow, DrawnObject.TotalDragonPower);
        land.SetVisibilityBasedOnChainFog();
        await Wait.Seconds(SecondsOfJoy);
        await Wait.Until(static () => !Game.IsMistOpening && !MasterObjectMover.IsDraggingObject && !UIManager.HasUI() && !UI_TutorManager.Instance.IsTutoring());
        if (!land || land.IsWholeInView) return;

        var (camera, sign) = (CameraManager.Instance, land.m_drawnObject.Position2D);
        var before = camera.Position2D;
        camera.OfferView(sign, camera.Zoom);
        await Wait.Seconds(SecondsOfLook);
        if (camera && Vector2.Distance(camera.Position2D, camera.Reachable(sign)) < StillThere) camera.OfferView(before, camera.Zoom);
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
