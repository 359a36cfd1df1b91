/*
 * Shows the frame rate in an overlay, averaged over spans of at least half a second. Toggle flips
 * the debug setting and makes the overlay if there is none; OnFrame then counts frames, or blanks
 * the label while the setting is off.
 */
using System.Globalization;

namespace Nimbrook;

/// <summary>For developers: how many pictures there are in a second. Counts real time, for the game may stand still.</summary>
public sealed class Component_ShowTargetFPS : Component
{
    const float updateInterval = 0.5f, Slow = 10, Fair = 30;

    static readonly Color red = new(1, 0.2f, 0.2f), yellow = new(1, 235 / 255f, 4 / 255f), green = new(0.3f, 1, 0.4f), ink = new(0.02f, 0.04f, 0.1f);
    static Node? overlay;

    Label m_textfps = null!;
    float elapsed;
    int frames;

    public static void Toggle()
    {
        if (DebugSetting.Instance is { } settings) settings.DebugShowFPS = !settings.DebugShowFPS;
        if (!overlay) (overlay = Overlay.Create("Frame rate")).Add<Component_ShowTargetFPS>();
    }

    protected override void OnCreated()
    {
        var panel = new Node("Panel", Node);
        panel.Add<Panel>();
        m_textfps = new Node("Text", panel) { Position = new(0, 30 - UiRoot.DesignHeight / 2, 0) }.Add<Label>();
        (m_textfps.Size, m_textfps.FontSize, m_textfps.Outline) = (new(300, 40), 30, ink);
    }

    protected override void OnFrame()
    {
        // Counting pauses here, so time spent hidden doesn't lower the next rate.
        if (DebugSetting.Instance is not { DebugShowFPS: true }) { m_textfps.Text = ""; return; }

        elapsed += Time.RealDelta;
        frames++;
        if (elapsed < updateInterval) return;

        // Divides by the time that really passed, not by the interval: 16 frames in 0.52 seconds
        // give 30.77, which is green.
        float rate = frames / elapsed;
        m_textfps.Text = string.Create(CultureInfo.InvariantCulture, $"{rate:F2} FPS");
        m_textfps.Color = rate < Slow ? red : rate < Fair ? yellow : green;
        (elapsed, frames) = (0, 0);
    }
}
