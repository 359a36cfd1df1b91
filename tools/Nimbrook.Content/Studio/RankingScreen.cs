using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>The week's ranking: the first three on their podium, the others below each other, the player's own row always in sight.</summary>
sealed class RankingScreen(int samples) : NeighbourScreen(samples)
{
    const float StageLeft = 250, StageRight = 872, StageTop = 236, StageBottom = 1000, StageMiddle = (StageLeft + StageRight) / 2;
    const float ListLeft = 900, ListRight = 1672, FirstRow = 300, RowStep = 111, RowHeight = 105;

    protected override string Heading => "Busy Hands";

    protected override void Lay()
    {
        Stage();
        Words("Merges this week", ListLeft + 8, 274, 27, SoftBrown);
        Centre("icon_clock", ListRight - 268, 264, 50);
        Title("1 day 4 h left", ListRight - 236, 275, 31, align: SKTextAlign.Left);
        Row(0, "4", "face_newt", "Pebble Ann's", "641", "20", "flower_5");
        Row(1, "5", "face_moth", "Dusk Cottage", "598", "20", "flower_5");
        Row(2, "6", "face_tortoise", "Slate's Steps", "552", "20", "flower_5");
        Row(3, "7", "face_owl", "Quill's Loft", "507", "20", "flower_5");
        Row(4, "8", "face_finch", "Linnet Lane", "463", "20", "flower_5");
        Row(5, "12", "portrait_wick", "Brookside Camp", "318", "5", "flower_4", own: true);
    }

    void Stage()
    {
        Stretch("slot", StageLeft, StageTop, StageRight - StageLeft, StageBottom - StageTop);
        Canvas.Save();
        Canvas.ClipRoundRect(new SKRoundRect(new SKRect(StageLeft + 9, StageTop + 8, StageRight - 9, StageBottom - 11), 22), antialias: true);
        Rays(StageMiddle, 470, 1080, 0.8f);
        Draw("podium", StageMiddle, 772, 0.92f);
        Canvas.Restore();
        Winner(0, "dragon_ember_3", 604, 62, "1", "Clover Field", "912", "100", "willow_3", 0x9A4E12);
        Winner(-188, "elf_petal_3", 656, 38, "2", "Burr's Thicket", "847", "60", "willow_2", 0x4C5A78);
        Winner(188, "dragon_cloud_2", 690, 23, "3", "Puddock Pool", "733", "40", "willow_2", 0x7A3B22);
        Centre("crown", StageMiddle - 9, 308, 92);
    }

    /// <summary>A neighbour's favourite brookling on its step, and below it whose it is and what it brings.</summary>
    void Winner(float aside, string brookling, float ground, float medal, string place, string camp, string points, string gems, string gift, Tint edge)
    {
        float x = StageMiddle + aside;
        Canvas.Save();
        Canvas.ClipRect(new(StageLeft + 8, StageTop + 8, StageRight - 8, StageBottom));
        Draw(brookling, x, ground, 1.22f);
        Canvas.Restore();
        Title(place, x, 772 - medal + 13, 40, edge);
        Stretch("panel_card", x - 94, 800, 188, 182);
        Title(camp, x, 838, 23);
        Words(points, x, 868, 24, SoftBrown, SKTextAlign.Center);
        Centre("icon_gem", x - 66, 920, 44);
        Title(gems, x - 17, 930, 25);
        Centre(gift, x + 54, 918, 76);
    }

    void Row(int row, string place, string face, string camp, string points, string gems, string gift, bool own = false)
    {
        float top = own ? StageBottom - 124 : FirstRow + row * RowStep, height = own ? 124 : RowHeight, middle = top + height / 2 - 2;
        Stretch(own ? "panel_gold" : "panel_card", ListLeft, top, ListRight - ListLeft, height);
        Title(place, ListLeft + 50, middle + 14, own ? 44 : 40);
        Portrait(face, ListLeft + 96, middle - 44, 88);
        Title(camp, ListLeft + 202, middle - 2, 30, align: SKTextAlign.Left);
        Words(points + " merges", ListLeft + 203, middle + 31, 24, SoftBrown);
        Centre("icon_gem", ListRight - 210, middle, 56);
        Title(gems, ListRight - 158, middle + 10, 30);
        Centre(gift, ListRight - 66, middle, 78);
    }
}
