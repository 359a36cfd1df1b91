namespace Nimbrook;

/// <summary>Honeydew on the board. A tap on it shows a button above it.</summary>
public sealed class HoneyDewUse : Component
{
    public Task Show()
    {
        NotBuilt.Yet("honeydew");
        return Task.CompletedTask;
    }

    public void Hide() { }
}
