using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>The post: letters on the left, the chosen one open on the right, everything in one go below.</summary>
sealed class MailScreen(int samples) : NeighbourScreen(samples)
{
    const float FirstRow = 240, RowStep = 132, RowHeight = 126, ListLeft = 250, ListRight = 884, PageLeft = 914, PageRight = 1672, PageTop = 236, PageBottom = 988;

    protected override string Heading => "Mail";

    protected override void Behind() => Draw("mailbox", 1806, 1050, 0.92f);

    protected override void Lay()
    {
        Letter(0, "portrait_odda", "Odda", "What the barge has seen", "gem_1", chosen: true);
        Letter(1, "portrait_wick", "Wick", "The post works again", "flower_3");
        Letter(2, "face_owl", "Busy Hands", "Sixth place. Well done!", "flower_5");
        Letter(3, "face_hedgehog", "Burr's Thicket", "A little something", "thunder_jar");
        Letter(4, "face_frog", "Puddock Pool", "We are friends now", null);
        Page();
        Button("green", (ListLeft + ListRight) / 2, 962, 400, 100, "Take all", "icon_gift", 46);
    }

    /// <summary>Unread letters are golden and bear a badge, the chosen one points at its page.</summary>
    void Letter(int row, string face, string sender, string title, string? gift, bool chosen = false)
    {
        float top = FirstRow + row * RowStep, right = chosen ? ListRight + 16 : ListRight;
        Stretch(chosen ? "panel_gold" : "panel_card", ListLeft, top, right - ListLeft, RowHeight);
        Portrait(face, ListLeft + 14, top + 11, 102);
        Title(sender, ListLeft + 134, top + 54, 33, align: SKTextAlign.Left);
        Words(title, ListLeft + 134, top + 92, 25, chosen ? Brown : SoftBrown);
        if (gift is null) Centre("icon_check", ListRight - 64, top + 60, 54);
        else Centre(gift, ListRight - 64, top + 60, 88);
        if (row is 1 or 2 or 3) Badge("!", ListLeft + 10, top + 14);
    }

    void Page()
    {
        float middle = (PageLeft + PageRight) / 2;
        Stretch("letter_page", PageLeft, PageTop, PageRight - PageLeft, PageBottom - PageTop);
        Title("What the barge has seen", PageLeft + 44, PageTop + 84, 38, align: SKTextAlign.Left);
        Words("from Odda, Monday", PageLeft + 46, PageTop + 122, 24, SoftBrown);
        Canvas.Save();
        Canvas.RotateDegrees(6, PageRight - 92, PageTop + 94);
        Centre("letter_stamp", PageRight - 92, PageTop + 94, 140);
        Canvas.Restore();
        Photo(PageLeft + 46, PageTop + 150);

        var line = PageTop + 204;
        foreach (var text in new[] { "Two islets swapped places,", "and neither wants to talk", "about it. A cloud followed", "us home. It eats crumbs.", "Say hello to the mole!" })
        {
            Words(text, PageLeft + 372, line, 25);
            line += 41;
        }

        Stretch("panel_inset", PageLeft + 40, PageTop + 434, PageRight - PageLeft - 80, 172);
        var left = middle - 318;
        foreach (var (gift, amount) in new[] { ("gem_1", "10"), ("coin_3", "1"), ("flower_3", "2"), ("dragon_cloud_0", "1") })
        {
            Stretch("slot", left, PageTop + 448, 144, 144);
            Centre(gift, left + 72, PageTop + 512, 102);
            Title(amount, left + 118, PageTop + 578, 34, Palette.Ink);
            left += 164;
        }
        Button("green", middle, PageTop + 668, 280, 88, "Take", null, 42);
    }

    /// <summary>Odda's picture of the two islets, fixed to the letter a little askew.</summary>
    void Photo(float left, float top)
    {
        Canvas.Save();
        Canvas.RotateDegrees(-4, left + 150, top + 130);
        Stretch("panel_tip", left, top, 304, 258);
        Stretch("slot", left + 14, top + 12, 276, 204);
        Canvas.ClipRoundRect(new SKRoundRect(new SKRect(left + 23, top + 20, left + 281, top + 206), 16), antialias: true);
        Draw("cloud_2", left + 150, top + 200, 0.7f);
        Draw("place_open", left + 84, top + 112, 0.56f);
        Draw("place_won", left + 222, top + 76, 0.4f);
        Draw("ship", left + 196, top + 196, 0.34f);
        Canvas.Restore();
    }
}
