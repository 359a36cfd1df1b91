namespace Nimbrook;

/// <summary>Below a chest: shows its own picture in place of the chest's.</summary>
public sealed class LockedChestTestGraphicSwap : Component
{
    protected override void OnStarted()
    {
        Node.Parent.Alive()?.Get<Sprite>().Alive()?.IsOn = false;
        if (Node.Get<Sprite>() is { } newArt) newArt.IsOn = true;
        else GuiManager.ErrorMessage($"{Node.Parent.Alive()?.Name} has no new picture of a chest.");
    }
}
