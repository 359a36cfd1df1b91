namespace Nimbrook;

/// <summary>The part of the land that no counter and no button covers. Words are said there.</summary>
static class OpenView
{
    const int Steps = 16, Columns = 5, Rows = 2;        // on the way to the middle of the screen; of the points that are looked at

    /// <summary>How far words have to move to be read, in the world. Those of somebody out of sight stay with him, and so do all while a panel covers the land.</summary>
    public static Vector2 WayFor(Vector2 low, Vector2 high)
    {
        if (Camera.Main.Alive() is not { } camera) return default;

        Vector2 from = camera.ToScreen(new(low, 0)), to = camera.ToScreen(new(high, 0)), screen = new(Screen.Width, Screen.Height), middle = (from + to) / 2;
        if (!IsWithin(middle, screen)) return default;

        for (int i = 0; i <= Steps; i++)
            if ((screen / 2 - middle) * i / Steps is var way && IsOpen(from + way, to + way, screen)) return Globals.Vec2(camera.ToWorld(middle + way) - camera.ToWorld(middle));
        return default;
    }

    static bool IsOpen(Vector2 low, Vector2 high, Vector2 screen)
    {
        if (!IsWithin(low, screen) || !IsWithin(high, screen)) return false;

        for (int i = 0; i < Columns * Rows; i++)
            if (Ui.At(low + (high - low) * new Vector2((float)(i / Rows) / (Columns - 1), (float)(i % Rows) / (Rows - 1))) != null) return false;
        return true;
    }

    static bool IsWithin(Vector2 point, Vector2 screen) => point is { X: >= 0, Y: >= 0 } && point.X <= screen.X && point.Y <= screen.Y;
}
