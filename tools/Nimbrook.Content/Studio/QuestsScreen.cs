using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>Today's tasks on the notice board, and the chests that their points open.</summary>
sealed class QuestsScreen(int samples) : SeasonStage(samples)
{
    const float BoardX = 960, BoardFoot = 1064;
    const float NoteWidth = 396, NoteHeight = 444, NoteGap = 26, NotesTop = 290;
    const float ShelfLeft = 334, ShelfWidth = 1252, ShelfTop = 916;
    const int Points = 135, PointsEach = 15;

    /// <summary>Points at which a chest opens; the marks are equally far apart.</summary>
    static readonly int[] marks = [50, 100, 150, 200, 300];

    protected override void Compose()
    {
        DimmedCamp(0x2A2558, 0.5f);
        Tabs();
        Draw("notice_board", BoardX, BoardFoot);
        Stretch("panel_leaf", 680, 60, 560, 126);
        Canvas.DrawTitle("Small tasks", 960, 143, 58, Palette.White, OnGreen);
        TimeLeft("New in 7:42:10", 960, 216);
        Note(0, "pin_red", "flower_5", "Merge 12 flowers", 12, 12, "icon_coin", "40");
        Note(1, "pin_yellow", "place_open", "Win two islets", 1, 2, "icon_gem", "5");
        Note(2, "pin_blue", "harvest_wheat", "Harvest ten times", 6, 10, "icon_energy", "3");
        Shelf();
        Draw("portrait_wick", 150, 1066, 0.8f);
        Stretch("speech_bubble", 22, 446, 246, 126);
        Canvas.DrawLine("One is done!", 145, 506, 30, Brown, SKTextAlign.Center);
        Close(1730, 120);
    }

    /// <summary>Signs that hang out behind the board's right post.</summary>
    void Tabs()
    {
        Stretch("panel_card", 1640, 300, 230, 150);
        Centre("icon_quest", 1772, 352, 84);
        Canvas.DrawTitle("Today", 1772, 428, 32, Palette.White, Brown);
        Stretch("panel_wood", 1640, 470, 206, 150);
        Centre("icon_trophy", 1764, 522, 84);
        Canvas.DrawTitle("This week", 1760, 596, 30, Palette.White, Brown);
        Badge("2", 1832, 484);
    }

    void Note(int column, string pin, string picture, string text, int done, int all, string reward, string amount)
    {
        float left = BoardX - NoteWidth * 1.5f - NoteGap + column * (NoteWidth + NoteGap), middle = left + NoteWidth / 2;
        Stretch("note", left, NotesTop, NoteWidth, NoteHeight);
        if (done == all) Shine(middle, NotesTop + 122, 250, 0.9f);
        Centre(picture, middle, NotesTop + 114, 156);
        Star($"+{PointsEach}", left + NoteWidth - 58, NotesTop + 56, 84);
        Centre(pin, middle, NotesTop + 14, 46);
        Canvas.DrawLine(text, middle, NotesTop + 236, 33, Brown, SKTextAlign.Center);
        Bar("green", left + 44, NotesTop + 262, NoteWidth - 88, done / (float)all);
        Canvas.DrawTitle($"{done} / {all}", middle, NotesTop + 295, 29, Palette.White, Palette.Ink);
        Centre(reward, left + 62, NotesTop + 366, 60);
        Canvas.DrawTitle(amount, left + 96, NotesTop + 378, 34, Palette.White, Brown, SKTextAlign.Left);
        Button(done == all ? "green" : "blue", done == all ? "Take" : "Show me", left + 268, NotesTop + 368, 200, 80);
    }

    void Star(string points, float x, float y, float size)
    {
        Centre("icon_star", x, y, size);
        Canvas.DrawTitle(points, x, y + size * 0.16f, size * 0.34f, Palette.White, OnYellow);
    }

    /// <summary>The shelf's edge fills with points; a chest stands above each mark.</summary>
    void Shelf()
    {
        int next = Array.FindIndex(marks, mark => mark > Points);
        float share = (next + (Points - marks[next - 1]) / (float)(marks[next] - marks[next - 1])) / marks.Length;
        Shine(MarkX(1), ShelfTop - 60, 330);
        Bar("yellow", ShelfLeft, ShelfTop, ShelfWidth, share);
        Star($"{Points}", ShelfLeft - 4, ShelfTop + 20, 110);
        for (var i = 0; i < marks.Length; i++)
        {
            bool taken = i == 0;
            Draw(taken ? $"chest_open_{i + 1}" : $"chest_{i + 1}", MarkX(i), ShelfTop - 14, 0.58f - 0.02f * i);
            if (taken) Taken(MarkX(i) + 46, ShelfTop - 34, 54);
            Canvas.DrawTitle($"{marks[i]}", MarkX(i), ShelfTop + 34, 32, Palette.White, Palette.Ink);
        }
        Button("green", "Take", MarkX(1), ShelfTop + 76, 166, 72);
    }

    static float MarkX(int mark) => ShelfLeft + ShelfWidth * (mark + 1) / marks.Length - 70;
}
