using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>The player's friends: visit them, send energy, answer requests, and share the own code.</summary>
sealed class FriendsScreen(int samples) : NeighbourScreen(samples)
{
    const float FirstRow = 286, RowStep = 126, RowHeight = 120, ListLeft = 252, ListRight = 1190, SideLeft = 1222, SideRight = 1668;

    static readonly (string Face, string Name, string Level, string Glow, bool Sent)[] friends =
    [
        ("face_hare", "Clover Field", "31", "614", false), ("face_hedgehog", "Burr's Thicket", "24", "388", false), ("face_frog", "Puddock Pool", "19", "246", true),
        ("face_owl", "Quill's Loft", "16", "173", false), ("face_newt", "Pebble Ann's", "12", "92", false),
    ];

    protected override string Heading => "Friends";

    static readonly (string Face, float X, Tint Fur)[] curious = [("face_otter", 372, 0xB57A50), ("face_hare", 524, 0xF0D8B0), ("face_frog", 1440, 0x8FD85C)];

    protected override void Behind()
    {
        foreach (var (face, x, _) in curious) Draw(face, x, Top - 26, 0.62f);
    }

    protected override void Before()
    {
        foreach (var (_, x, fur) in curious)
        {
            using var tint = SKColorFilter.CreateBlendMode(fur.Sk(), SKBlendMode.Modulate);
            Draw("paws", x, Top + 8, 0.62f, tint);
        }
    }

    protected override void Lay()
    {
        Words("5 of 50 friends", ListLeft + 8, 262, 25, SoftBrown);
        for (var i = 0; i < friends.Length; i++) Friend(friends[i], FirstRow + i * RowStep);
        Jar();
        Code();
        Requests();
    }

    void Friend((string Face, string Name, string Level, string Glow, bool Sent) friend, float top)
    {
        float middle = top + RowHeight / 2;
        Stretch("panel_card", ListLeft, top, ListRight - ListLeft, RowHeight);
        Portrait(friend.Face, ListLeft + 14, top + 8, 102);
        Centre("icon_star", ListLeft + 112, top + 94, 52);
        Title(friend.Level, ListLeft + 112, top + 102, 22, YellowEdge);
        Title(friend.Name, ListLeft + 152, top + 52, 33, align: SKTextAlign.Left);
        Centre("icon_glow", ListLeft + 172, top + 84, 44);
        Words(friend.Glow + " Glow", ListLeft + 200, top + 93, 25);
        Button("blue", ListRight - 368, middle - 1, 150, 76, "Visit");
        if (friend.Sent) Button("gray", ListRight - 150, middle - 1, 264, 76, "Sent", "icon_check");
        else Button("green", ListRight - 150, middle - 1, 264, 76, "Send energy", "icon_energy", 29);
    }

    /// <summary>Every gift sent or taken adds to it; a full one holds an egg.</summary>
    void Jar()
    {
        Centre("lantern_3", ListLeft + 42, 964, 84);
        Stretch("bar_frame", ListLeft + 90, 942, 700, 46);
        Stretch("bar_yellow", ListLeft + 96, 948, 415, 34);
        Title("18 / 30 gifts", ListLeft + 440, 975, 28);
        Centre("dragon_cloud_0", ListRight - 90, 956, 96);
    }

    void Code()
    {
        Stretch("panel_inset", SideLeft, 250, SideRight - SideLeft, 190);
        Words("Your code", (SideLeft + SideRight) / 2, 290, 25, SoftBrown, SKTextAlign.Center);
        Title("BROOK 72", (SideLeft + SideRight) / 2, 346, 50);
        Button("blue", (SideLeft + SideRight) / 2, 396, 210, 68, "Copy");
    }

    void Requests()
    {
        Title("Requests", SideLeft + 8, 494, 34, align: SKTextAlign.Left);
        Badge("3", SideLeft + 186, 482);
        var top = 516f;
        foreach (var (face, name, glow) in new[] { ("face_finch", "Linnet Lane", "58"), ("face_moth", "Dusk Cottage", "41"), ("face_tortoise", "Slate's Steps", "207") })
        {
            Stretch("panel_card", SideLeft, top, SideRight - SideLeft, 128);
            Portrait(face, SideLeft + 14, top + 12, 102);
            Title(name, SideLeft + 130, top + 46, 27, align: SKTextAlign.Left);
            Centre("icon_glow", SideLeft + 148, top + 84, 40);
            Words(glow, SideLeft + 174, top + 93, 25);
            Round("green", "icon_check", SideRight - 122, top + 86, 66);
            Round("red", "icon_close", SideRight - 48, top + 86, 66);
            top += 136;
        }
        Button("green", (SideLeft + SideRight) / 2, 966, 320, 80, "Find friends");
    }
}
