namespace Nimbrook;

/// <summary>Golden mist of the camp. It tells the price of its land once the camp glows brightly enough.</summary>
sealed class RichMist(Component_FogArea area, ExLandC.Land land) : MistKey(area)
{
    float? besideIcon;                                  // where the number stands

    public static RichMist? Over(Component_FogArea area) => Array.Find(ExLandC.Lands, land => land.Goal == area.m_fogGoal?.GoalType) is { } land ? new(area, land) : null;

    public override void Tapped()
    {
        BrevinTween.PunchScale(Area.m_drawnObject, nameof(Tapped));
        ExLandC.Instance.Offer(Area);
    }

    /// <summary>The price stands in place of the Glow that it asked for, and the Glow again when the camp has lost some.</summary>
    public override void Write()
    {
        Area.LockIcon.Alive()?.IsOn = false;
        if (!Area.TextObjectToggler) return;

        bool isForGems = land.BillingId == 0;
        if (isForGems && Area.DragonPowerIcon.Alive()?.Get<Sprite>() is { } icon) icon.Picture = Assets.Get<Picture>(IsLocked ? "icon_gem" : "icon_glow");
        var place = Area.TextObjectToggler!.Node.Position;
        besideIcon ??= place.X;
        Area.TextObjectToggler.Node.Position = place with { X = IsLocked && !isForGems ? 0 : besideIcon.Value };     // money has none in front of it
        if (!IsLocked) return;

        Area.TextObjectToggler.Node.IsOn = true;
        Area.TextObjectToggler.Text = ExLandC.Instance.GetPrice(origin: true, land.Id);
        Area.InfoIcon.Alive()?.IsOn = isForGems;
    }
}
