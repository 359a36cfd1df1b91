namespace Nimbrook;

/// <summary>The wheel that this dialog turned is gone. A template that still has it says so.</summary>
public sealed class Component_Vexa_ModalStickyRewards : Component
{
    protected override void OnCreated() => Log.Error("Competition events are deprecated!");
}
