using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>The tasks of a new player: a chapter with its chest, and what to do for it.</summary>
sealed class TasksScreen(int samples) : CampStage(samples)
{
    const float Left = 400, Top = 128, Width = 1120, Height = 912, CardTop = 412, CardHeight = 132, CardStep = 148;
    const int TasksDone = 6, Tasks = 10;

    static readonly (string Picture, string Text, int Done, int Of, string Reward, string Amount)[] tasks =
    [
        ("nest_brook_5", "Eggs from the nest", 5, 5, "icon_coin", "20"),
        ("place_won", "Win three islets", 2, 3, "icon_gem", "5"),
        ("harvest_berries", "Harvest with a brookling", 3, 5, "icon_coin", "30"),
        ("coin_1", "Tap two coins", 2, 2, "icon_coin", ""),
    ];

    protected override void Compose()
    {
        Land(20.3f, 12.5f, 118);
        Stand([.. Things, .. ThingsAtTheRim]);
        Sunlight();
        Dim(0.5f);
        Figure("wick", 218, 1010, 1.8f, flip: true);
        Figure("dragon_ember_1", 1700, 1012, 1.7f);
        Stretch("panel_parchment", Left, Top, Width, Height);
        Chapter();
        Ribbon("title_tasks", "First Friends", 130, 0x1F5A33);
        for (var i = 0; i < tasks.Length; i++) Task(i, CardTop + i * CardStep);
        Round("red", "icon_close", Left + Width - 26, Top + 34, 88);
    }

    /// <summary>How much of the chapter is done, and the chest at its end.</summary>
    void Chapter()
    {
        Canvas.DrawLine("Chapter 1", Left + 76, 292, 32, 0x5B3423);
        Canvas.DrawLine("4 more until the chest", Left + 816, 292, 27, 0x8A5A36, SKTextAlign.Right);
        Bar("yellow", Left + 70, 312, 836, (float)TasksDone / Tasks, $"{TasksDone} of {Tasks}");
        using var soft = Faded(0.75f);
        Centre("ray_wheel", Left + 976, 318, 270, soft);
        Draw("chest_4", Left + 976, 368, 0.88f);
    }

    void Task(int index, float top)
    {
        var (picture, text, done, of, reward, amount) = tasks[index];
        const float left = Left + 50, width = Width - 100;
        bool isReady = done == of && amount != "", isOver = amount == "";
        if (isReady) Glow(left, top, width, CardHeight - 6, 24, Palette.Sun, 0.9f);
        Stretch("panel_card", left, top, width, CardHeight);
        using var pale = Faded(0.55f);
        Framed(picture, left + 72, top + 64, 108, isOver ? pale : null);
        Canvas.DrawLine(text, left + 150, top + (isOver ? 76 : 56), 32, isOver ? 0xA98A6A : 0x5B3423);
        if (isOver)
        {
            Centre("icon_done", left + width - 134, top + 62, 92);
            return;
        }
        Bar(isReady ? "green" : "blue", left + 148, top + 70, 300, (float)done / of, $"{done} of {of}");
        Centre(reward, left + 610, top + 62, 70);
        Canvas.DrawTitle(amount, left + 654, top + 75, 38, Palette.White, 0x5B3423, SKTextAlign.Left);
        if (isReady) Glow(left + width - 260, top + 18, 232, 92, 46, 0x9BFF3A, 1, 14);
        Button(isReady ? "green" : "blue", isReady ? "Take" : "Show me", left + width - 260, top + 18, 232, 94, isReady ? 44 : 36);
        if (isReady) foreach (var (x, y, size) in new[] { (-252f, 26f, 46f), (-34, 96, 52), (-52, 20, 30) }) Centre("spark_twinkle", left + width + x, top + y, size);
    }
}
