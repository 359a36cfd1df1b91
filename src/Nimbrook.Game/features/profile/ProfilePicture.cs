using System.Globalization;

namespace Nimbrook;

/// <summary>The ten faces of the valley. Players and neighbours name theirs by its number.</summary>
public static class ProfilePicture
{
    const string Prefix = "Profile_picture_";
    public const string Usual = Prefix + "3";

    static readonly string[] faces = ["face_mole", "face_otter", "face_hedgehog", "face_frog", "face_hare", "face_owl", "face_newt", "face_moth", "face_finch", "face_tortoise"];

    public static IEnumerable<string> All => Enumerable.Range(1, faces.Length).Select(static number => Prefix + number);

    /// <summary>What shows it. Nobody is without a face.</summary>
    public static string FaceOf(string? name) =>
        name != null && name.StartsWith(Prefix, StringComparison.Ordinal) && int.TryParse(name.AsSpan(Prefix.Length), NumberStyles.None, CultureInfo.InvariantCulture, out int number) && number >= 1 && number <= faces.Length
            ? faces[number - 1] : FaceOf(Usual);
}
