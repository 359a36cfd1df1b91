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
        ("face_mole", "dragon_pebble_3"), ("face_otter", "dragon_brook_3"), ("face_hedgehog", "elf_petal_3"), ("face_frog", "dragon_cloud_2"), ("face_hare", "dragon_ember_3"),
        ("face_owl", "elf_acorn_3"), ("face_newt", "elf_brook_3"), ("face_moth", "dragon_thistle_3"), ("face_finch", "dragon_meadow_3"), ("face_tortoise", "dragon_dapple_3"),
    ];

    public static IEnumerable<string> All => Enumerable.Range(1, folk.Length).Select(static number => Prefix + number);

    /// <summary>What shows it. Nobody is without a face.</summary>
    public static string FaceOf(string? name) => Of(name).Face;
    public static string CompanionOf(string? name) => Of(name).Companion;

    static (string Face, string Companion) Of(string? name) =>
        name != null && name.StartsWith(Prefix, StringComparison.Ordinal) && int.TryParse(name.AsSpan(Prefix.Length), NumberStyles.None, CultureInfo.InvariantCulture, out int number) && number >= 1 && number <= folk.Length
            ? folk[number - 1] : Of(Usual);
}
