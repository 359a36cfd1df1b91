using System.Globalization;

namespace Nimbrook;

/// <summary>The ten faces of the valley. Players and neighbours name theirs by its number.</summary>
public static class ProfilePicture
{
    const string Prefix = "Profile_picture_";
    public const string Usual = Prefix + "3";

    /// <summary>And the brookling that each of them likes best.</summary>
    static readonly (string Face, string Companion)[] folk =
    [
        ("face_mole", "Dragon_Rock_3_Root"), ("face_otter", "Dragon_River_3_Root"), ("face_hedgehog", "Dragon_Life_3_Root"), ("face_frog", "Dragon_Zephyr_3_Root"), ("face_hare", "Dragon_Crimson_3_Root"),
        ("face_owl", "Dragon_Wood_3_Root"), ("face_newt", "Dragon_Grass_3_Root"), ("face_moth", "Dragon_Sharp_3_Root"), ("face_finch", "Dragon_Green_3_Root"), ("face_tortoise", "Dragon_Spotted_3_Root"),
    ];

    public static IEnumerable<string> All => Enumerable.Range(1, folk.Length).Select(static number => Prefix + number);

    public static bool IsFace(string picture) => Array.Exists(folk, one => one.Face == picture);

    /// <summary>What shows it. Nobody is without a face.</summary>
    public static string FaceOf(string? name) => Of(name).Face;
    public static string CompanionOf(string? name) => Of(name).Companion;

    static (string Face, string Companion) Of(string? name) =>
        name != null
            && name.StartsWith(Prefix, StringComparison.Ordinal)
            && int.TryParse(name.AsSpan(Prefix.Length), NumberStyles.None, CultureInfo.InvariantCulture, out int number)
            && number >= 1
            && number <= folk.Length
            ? folk[number - 1] : Of(Usual);
}
