using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>The gift centre's first page: a gift for each day of the week, one every few hours, and a field for codes.</summary>
sealed class GiftScreen(int samples) : OverCamp(samples)
{
    const float Left = 290, Top = 134, PanelWidth = 1390, PanelHeight = 900, Middle = Left + PanelWidth / 2;
    const float DayTop = 310, DayWidth = 166, DayHeight = 268, LastWidth = 226, DayGap = 12, FirstDay = Middle - (DayWidth * 6 + LastWidth + DayGap * 6) / 2;
    const float BoxTop = 650, BoxHeight = 340, PostLeft = FirstDay, PostWidth = 800, CodeLeft = PostLeft + PostWidth + 16, CodeWidth = 478;
    const int Today = 3;

    static readonly (string Name, string Icon, string Dot)[] tabs = [("Gifts", "icon_gift", ""), ("3 Days", "chest_3", "1"), ("Festival", "lantern_4", ""), ("Tickets", "ticket", "")];

    static readonly (string Picture, string Amount)[] days =
        [("coin_3", "200"), ("dew_4", "2"), ("gem_3", "15"), ("dragon_meadow_0", "2"), ("brick_4", "55"), ("thunder_jar", "10"), ("chest_open_5", "1")];

    protected override void Lay()
    {
        SideTabs(Left + 8, 318, 140, "Gifts", tabs);
        Stretch("panel_parchment", Left, Top, PanelWidth, PanelHeight);
        Draw("garland", Left + 262, Top + 58, 0.84f);
        Draw("garland", Left + PanelWidth - 262, Top + 58, 0.84f);
        Shine(FirstDay + Today * (DayWidth + DayGap) + DayWidth / 2, DayTop + 130, 640);
        Stretch("ribbon_title", Middle - 320, 94, 640, 130);
        Canvas.DrawTitle("Daily Gifts", Middle, 172, 60, Palette.White, RedEdge);
        for (int day = 0; day < days.Length; day++) Day(day);
        SnailPost();
        Code();
        Wallet();
        Close(Left + PanelWidth - 22, Top + 24);
        Draw("elf_petal_3", 1796, 1034, 1.5f);
        Centre("icon_gift", 1684, 990, 124);
    }

    void Day(int day)
    {
        bool isToday = day == Today, isTaken = day < Today, isLast = day == days.Length - 1;
        float left = FirstDay + day * (DayWidth + DayGap), width = isLast ? LastWidth : DayWidth, middle = left + width / 2;
        if (isToday) Stretch("card_gold", left - 17, DayTop - 26, width + 34, DayHeight + 46);
        else Stretch("panel_card", left, DayTop, width, DayHeight);
        Stretch(isToday ? "window_sun" : "window_sky", left + 12, DayTop + 50, width - 24, 158);
        using var pale = isTaken ? Pale(1) : null;
        Centre(days[day].Picture, middle, DayTop + 129, isLast ? 176 : isToday ? 146 : 122, pale);
        Canvas.DrawTitle($"Day {day + 1}", middle, DayTop + 37, isToday ? 32 : 28, Palette.White, Brown);
        if (isTaken) Round("green", "icon_check", middle, DayTop + 234, 68);
        else if (isToday) Button("green", middle, DayTop + DayHeight - 8, 172, 74, "Take", null, 38);
        else Canvas.DrawTitle(days[day].Amount, middle, DayTop + 248, 35, Palette.White, Brown);
        if (isToday) Canvas.DrawTitle(days[day].Amount, left + width - 30, DayTop + 196, 36, Palette.White, Brown);
        if (isToday) Twinkles((left + 8, DayTop + 20, 40), (left + width - 4, DayTop + 150, 34), (left + 22, DayTop + 170, 24));
    }

    /// <summary>How far the snail has come tells how long it will take.</summary>
    void SnailPost()
    {
        Stretch("panel_card", PostLeft, BoxTop, PostWidth, BoxHeight);
        Stretch("window_sky", PostLeft + 16, BoxTop + 14, PostWidth - 32, 232);
        Within(PostLeft + 22, BoxTop + 20, PostWidth - 44, 220, () =>
        {
            float ground = BoxTop + 218;
            Draw("tree_4", PostLeft + 90, ground - 18, 0.58f);
            Draw("mushroom_2", PostLeft + 168, ground - 6, 0.52f);
            Draw("home_burrow", PostLeft + PostWidth - 124, ground - 12, 0.66f);
        });
        Twinkles([.. Enumerable.Range(0, 6).Select(i => (PostLeft + 206 + i * 29f, BoxTop + 214 + i % 2 * 8f, 18 + i * 2f))]);
        Draw("post_snail", PostLeft + 446, BoxTop + 222, 0.84f);
        Canvas.DrawTitle("Snail Post", PostLeft + 40, BoxTop + 62, 36, Palette.White, Brown, SKTextAlign.Left);
        Words("A free gift every four hours", PostLeft + 32, BoxTop + 302, 28, null, SKTextAlign.Left);
        Button("gray", PostLeft + PostWidth - 142, BoxTop + 290, 240, 74, "1:24:10", "icon_clock", 36);
    }

    void Code()
    {
        float middle = CodeLeft + CodeWidth / 2;
        Stretch("panel_card", CodeLeft, BoxTop, CodeWidth, BoxHeight);
        Centre("icon_mail", CodeLeft + 76, BoxTop + 66, 92);
        Canvas.DrawTitle("Got a code?", middle + 44, BoxTop + 78, 38, Palette.White, Brown);
        Stretch("text_field", CodeLeft + 28, BoxTop + 128, CodeWidth - 56, 84);
        Words("Type it here", middle, BoxTop + 180, 29, 0xB08A62);
        Button("blue", middle, BoxTop + 276, 250, 84, "Open", "icon_gift", 38);
    }
}
