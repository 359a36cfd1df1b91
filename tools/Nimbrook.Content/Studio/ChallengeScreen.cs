using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>An islet with a clock, before it starts: its three rounds, what each wins, and what the journey costs.</summary>
sealed class ChallengeScreen(int samples) : PanelStage(samples)
{
    const float Left = 330, Top = 140, Width = 1260, Height = 880;
    const float ViewLeft = Left + 56, ViewWidth = 520, RoundsLeft = ViewLeft + ViewWidth + 40, RoundsWidth = Width - 152 - ViewWidth, Upper = 282, Lower = 812;
    const int Won = 1;

    static readonly (string Name, string Time, string Prize, string Amount)[] rounds =
        [("First round", "3:00", "elf_brook_1", ""), ("Second round", "2:00", "casket_2", ""), ("Last round", "1:15", "icon_gem", "10")];

    protected override void Compose()
    {
        Back("map_page_1");
        Back("map_page_2", MapPages.Width);
        Sunlight();
        Dim(0.5f);
        Figure("wick", 158, 1030, 1.5f, flip: true);
        Stretch("speech_bubble", 76, 448, 242, 156);
        Canvas.DrawLine("I do not", 197, 502, 31, 0x5B3423, SKTextAlign.Center);
        Canvas.DrawLine("like clocks.", 197, 541, 31, 0x5B3423, SKTextAlign.Center);
        Stretch("panel_parchment", Left, Top, Width, Height);
        Islet();
        Time();
        Task();
        for (var i = 0; i < rounds.Length; i++) Row(i, Upper + 98 + i * 138);
        Start();
        Ribbon("title_challenge", "The Clever Row", 154, 0x7A3B12);
        Round("red", "icon_close", Left + Width - 26, Top + 34, 88);
    }

    void Islet()
    {
        Stretch("slot", ViewLeft, Upper, ViewWidth, 500);
        Canvas.Save();
        Canvas.ClipRoundRect(new SKRoundRect(new SKRect(ViewLeft + 10, Upper + 10, ViewLeft + ViewWidth - 10, Upper + 486), 22), antialias: true);
        Centre("ray_wheel", ViewLeft + 260, Upper + 230, 700);
        foreach (var (cloud, x, y, size) in new[] { ("cloud_1", 90f, 96f, 190f), ("cloud_2", 450, 84, 170), ("cloud_3", 60, 440, 330), ("cloud_1", 470, 450, 340), ("cloud_2", 260, 480, 380) })
            Centre(cloud, ViewLeft + x, Upper + y, size);
        Canvas.Restore();
        Draw("islet_challenge", ViewLeft + 260, Upper + 262, 0.74f);
    }

    /// <summary>The time of the round to come, and the best one so far.</summary>
    void Time()
    {
        Stretch("panel_wood", ViewLeft, Lower, ViewWidth, 142);
        Centre("icon_clock", ViewLeft + 86, Lower + 64, 112);
        Canvas.DrawTitle("2:00", ViewLeft + 234, Lower + 94, 80, Palette.White, 0x4A2A18);
        Canvas.DrawTitle("Your best", ViewLeft + 414, Lower + 56, 27, 0xFFE9B8, 0x4A2A18);
        Canvas.DrawTitle("2:24", ViewLeft + 414, Lower + 100, 42, Palette.Sun, 0x4A2A18);
    }

    void Task()
    {
        Draw("water_4", RoundsLeft + 66, Upper + 46, 0.54f);
        Canvas.DrawLine("Grow a Lily Pool", RoundsLeft + 150, Upper + 36, 32, 0x5B3423);
        Canvas.DrawLine("before the clock rings", RoundsLeft + 150, Upper + 72, 27, 0x8A5A36);
        Canvas.DrawLine("Prize", RoundsLeft + RoundsWidth - 72, Upper + 82, 26, 0x8A5A36, SKTextAlign.Center);
    }

    void Row(int index, float top)
    {
        var (name, time, prize, amount) = rounds[index];
        if (index == Won) Glow(RoundsLeft, top, RoundsWidth, 120, 24, Palette.Sun, 1);
        Stretch("panel_card", RoundsLeft, top, RoundsWidth, 126);
        Centre(index < Won ? "icon_star" : "icon_star_empty", RoundsLeft + 64, top + 58, 92);
        Canvas.DrawLine(name, RoundsLeft + 126, top + 55, 34, 0x5B3423);
        Centre("icon_clock", RoundsLeft + 148, top + 86, 46);
        Canvas.DrawLine(time, RoundsLeft + 180, top + 97, 32, 0x8A5A36);
        Framed(prize, RoundsLeft + RoundsWidth - 72, top + 60, 102);
        if (amount != "") Canvas.DrawTitle(amount, RoundsLeft + RoundsWidth - 44, top + 106, 30, Palette.White, Palette.Ink);
        if (index < Won) Centre("icon_done", RoundsLeft + RoundsWidth - 34, top + 96, 52);
    }

    void Start()
    {
        Glow(RoundsLeft + 6, Lower + 6, RoundsWidth - 12, 126, 60, 0x9BFF3A, 0.8f);
        Stretch("button_green", RoundsLeft, Lower, RoundsWidth, 142);
        Canvas.DrawTitle("Go!", RoundsLeft + 190, Lower + 92, 72, Palette.White, 0x1F5A33);
        Centre("icon_energy", RoundsLeft + 334, Lower + 64, 88);
        Canvas.DrawTitle("3", RoundsLeft + 396, Lower + 88, 60, Palette.White, 0x1F5A33);
    }
}
