namespace Nimbrook;

/// <summary>Whoever speaks stands as low as he can without covering what somebody wants to press or read.</summary>
static class RoomToSpeak
{
    const float Step = 40, Highest = 640;               // above his usual place, in units of the interface
    const float CostOfButton = 50_000, CostOfHeight = 10;      // as square units of covered words; of each unit

    /// <param name="own">What he takes there, in units from the lower left corner of the screen.</param>
    public static float HeightFor(params ReadOnlySpan<Box> own)
    {
        if (Front is not { } front || GuiManager.UICamera is not { IsOn: true } camera) return 0;

        var (words, read) = (new List<Label>(), new List<Box>());
        front.AllBelow(words);
        foreach (var label in words)
            if (label.Node.IsShown && label.Text != "") read.Add(FreeView.OnScreen(label.Bounds, camera));
        var pressed = FreeView.ButtonsOn(front, camera);

        var (best, lowest) = (0f, float.MaxValue);
        for (float height = 0; height <= Highest; height += Step)
        {
            float cost = height * CostOfHeight;
            foreach (var part in own)
            {
                foreach (var button in pressed)
                    if (Shared(part, button, height) > 0) cost += CostOfButton;
                foreach (var line in read) cost += Shared(part, line, height);
            }
            if (cost < lowest) (best, lowest) = (height, cost);
        }
        return best;
    }

    static Node? Front => UIManager.HasUI() ? UIManager.Instance.GetLastShowingUI().Alive()?.Node : CommonUISystem.Instance.Alive()?.mainPanel.Alive()?.Node;

    static float Shared(Box part, Box other, float height)
    {
        float x = MathF.Min(part.Max.X, other.Max.X) - MathF.Max(part.Min.X, other.Min.X);
        float y = MathF.Min(part.Max.Y + height, other.Max.Y) - MathF.Max(part.Min.Y + height, other.Min.Y);
        return x > 0 && y > 0 ? x * y : 0;
    }
}
