namespace Nimbrook;

public partial class DrawnObject
{
    partial void SeeWhoAsks(ref bool asksItself) => asksItself = Definition is { TapBehavior.Event_CustomTapFunction: nameof(Component_OnTapBehavior.CustomCall_IslandEnergyTapped) };
}
