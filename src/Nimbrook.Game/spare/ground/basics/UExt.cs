/*
 * Gathers small static helpers, mostly extension methods, for components and nodes, vectors,
 * colours, lists, texts, stored settings and dates. Helpers that write through a component test it
 * first, so a missing one is passed over, and some answer false to say so. The single-axis moves
 * run through SetPos, and SerializeDictionaryToJsonString pairs with
 * DeserializeStringToDictionary, with "" standing for an empty dictionary. The date checks hand
 * their work to TimeC.Helper. Nothing is kept here between calls: changes land in the objects
 * passed in or in App.Settings.
 */
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Net.NetworkInformation;
using System.Text;

namespace Nimbrook;

public static partial class UExt
{
    /// <summary>
    /// Tests the bare reference, so no overloaded == or conversion to bool has a say.
    /// </summary>
    public static bool IsNull([NotNullWhen(false)] this object? obj) => obj is null;

    public static void SetKeyValue<TKey, TValue>(this IDictionary<TKey, TValue>? dict, TKey key, TValue value)
    {
        // The indexer overwrites a key that is already there, where Add would throw.
        if (dict != null) dict[key] = value;
    }

    public static void TryAddWithoutNullObject<T>(this ICollection<T>? list, T? item)
    {
        if (item != null) list?.Add(item);
    }

    public static void TryAddWithoutRepeat<T>(this ICollection<T>? list, T? item)
    {
        // With a null list the comparison is null == false, which is false, so the Add behind it
        // is not reached.
        if (item != null && list?.Contains(item) == false) list.Add(item);
    }

    const string FirstNetwork = "en0";

    /// <summary>The address of a network card, or "" without any.</summary>
    public static string GetMacAddress()
    {
        var cards = NetworkInterface.GetAllNetworkInterfaces().Select(static card => (card.Description, Address: card.GetPhysicalAddress().ToString())).ToList();
        // Find gives a default pair when nothing matches, and its Address is null; that null moves
        // the search on to the first card with an address, and then to "".
        return cards.Find(static card => card.Description == FirstNetwork).Address ?? cards.Find(static card => card.Address != "").Address ?? "";
    }

    public static bool SetEnable(this Component? com, bool flag)
    {
        // False tells the caller that there was nothing to switch.
        if (!com) return false;

        com.IsOn = flag;
        return true;
    }

    /// <summary>
    /// Switches the T on the same node, not the component it is called on; a missing component ends
    /// the test before Node is read.
    /// </summary>
    public static bool SetEnableComponent<T>(this Component? com, bool enable) where T : Component => com && com.Node.Get<T>().SetEnable(enable);

    /// <summary>
    /// The default position is never written: it is there only for a missing component, which
    /// SetPos then skips. X is replaced in world space while Y and Z stay.
    /// </summary>
    public static void SetX(this Component? com, float x) => com.SetPos(com ? com.Node.WorldPosition with { X = x } : default);
    public static void SetY(this Component? com, float y) => com.SetPos(com ? com.Node.WorldPosition with { Y = y } : default);
    /// <summary>
    /// Moves by y from where the node stands, while SetY puts it at y.
    /// </summary>
    public static void AddY(this Component? com, float y) => com.SetPos(com ? com.Node.WorldPosition + new Vector3(0, y, 0) : default);

    public static void SetPos(this Component? com, Vector3 pos)
    {
        if (com) com.Node.WorldPosition = pos;
    }

    /// <summary>Destroys the whole node of the component.</summary>
    public static void DestroyObject(this Component? o)
    {
        if (o) o.Node.Destroy();
    }

    /// <summary>
    /// Two names for one call: both add the component when the node has none.
    /// </summary>
    public static T SafeGetComponent<T>(this Node o) where T : Component, new() => o.GetOrAdd<T>();
    public static T GetOrAddComponent<T>(this Node go) where T : Component, new() => go.GetOrAdd<T>();

    public static bool RemoveComponent<T>(this Component? com) where T : Component
    {
        var found = com ? com.Node.Get<T>() : null;
        found.DestroySelf();
        return found;
    }

    public static T? GetComponentInChildrenWithoutSelf<T>(this Node self) where T : Component
    {
        // Goes through the direct children in order and takes the first hit. A child that is off
        // is skipped together with what lies below it.
        foreach (var child in self.Children)
            if (child.IsOn && child.Below<T>() is { } found) return found;
        return null;
    }

    /// <summary>Puts the node and all below it into a group of nodes.</summary>
    public static void ChangeLayer(this Node trans, string targetLayer) => Globals.SetLayerOnAll(trans, Groups.Named(targetLayer));

    /// <summary>
    /// The shift binds before the &amp;. With mask 5 (binary 101), layer 2 gives 5 &amp; 4 = 4, so
    /// true, and layer 1 gives 5 &amp; 2 = 0, so false.
    /// </summary>
    public static bool ContainsLayer(this int aLayerMask, int aLayer) => (aLayerMask & 1 << aLayer) != 0;

    /// <summary>
    /// These return a changed copy, so the caller must use the result; the SetX and SetY for
    /// components move the node itself.
    /// </summary>
    public static Vector3 SetX(this Vector3 vector, float value) => vector with { X = value };
    public static Vector3 SetY(this Vector3 vector, float value) => vector with { Y = value };
    public static Vector3 SetZ(this Vector3 vector, float value) => vector with { Z = value };

    public static float[] Color2float4(this Color color) => [color.R, color.G, color.B, color.A];
    /// <summary>
    /// Reads the order that Color2float4 writes: R, G, B, A. Null gives white, but an array shorter
    /// than four throws.
    /// </summary>
    public static Color float42Color(this float[]? fcolor) => fcolor == null ? Color.White : new(fcolor[0], fcolor[1], fcolor[2], fcolor[3]);

    /// <summary>From straight up, clockwise.</summary>
    public static float ToAngleDeg(this Vector2 vector) => float.RadiansToDegrees(MathF.Atan2(vector.X, vector.Y));
    /// <summary>From straight right, counterclockwise.</summary>
    public static Vector2 DegToVector(this float angle) => new(MathF.Cos(float.DegreesToRadians(angle)), MathF.Sin(float.DegreesToRadians(angle)));

    public static bool isPowerOfTwo(this int x) => BitOperations.PopCount((uint)x) == 1;

    /// <summary>Looks from above: only x and z count.</summary>
    public static bool IsInPolygon(this Vector3 position, IReadOnlyList<Vector3> polygon)
    {
        // Counts the edges that a ray from the point towards greater X crosses; an odd count means
        // inside. In a square from 0 to 4, the point (1, 2) crosses only the edge at X 4, so it is
        // inside; (-1, 2) crosses two and is outside. An empty polygon gives false.
        bool inside = false;
        for (int i = 0; i < polygon.Count; i++)
        {
            // The remainder joins the last corner to the first, so the polygon need not repeat its
            // start.
            var (from, to) = (polygon[i], polygon[(i + 1) % polygon.Count]);
            // Skips edges with both ends on the same side of the point's Z. That drops level edges
            // too, which keeps the division below from dividing by zero, and a corner shared by
            // two edges is not counted twice as the ray passes through.
            if (position.Z >= from.Z == position.Z >= to.Z) continue;
            if (position.X < from.X + (position.Z - from.Z) / (to.Z - from.Z) * (to.X - from.X)) inside = !inside;
        }
        return inside;
    }

    /// <summary>
    /// Goes by the object's text, so null, "-5", "12.5" and numbers too large for uint give 0, just
    /// as a real 0 does.
    /// </summary>
    public static uint UInt32(this object? obj) => uint.TryParse(obj?.ToString(), CultureInfo.InvariantCulture, out uint number) ? number : 0;
    public static long ToInt64(this string? str) => long.TryParse(str, CultureInfo.InvariantCulture, out long number) ? number : 0;
    /// <summary>
    /// The test for "" is needed because All is true for no characters. Signs and decimal points
    /// fail, and true does not promise that the number fits a long.
    /// </summary>
    public static bool IsNumeric(this string str) => str != "" && str.All(char.IsAsciiDigit);
    public static string CutStringByLength(this string originString, int maxLength) => originString.Length > maxLength ? originString[..maxLength] : originString;
    public static string StringDelChar(this string source, params ReadOnlySpan<char> delChars)
    {
        var kept = new StringBuilder();
        foreach (char sign in source)
            if (!delChars.Contains(sign)) kept.Append(sign);
        return kept.ToString();
    }

    /// <summary>Which of the texts stands in the source, but not only at its start; -1 when none does.</summary>
    public static int StringIndexOf(this string source, params string[] inStrs) => Array.FindIndex(inStrs, text => source.IndexOf(text, StringComparison.Ordinal) > 0);

    /// <summary>The extension of a file.</summary>
    public static string FileFixName(this FileInfo file) => file.FullName[(file.FullName.LastIndexOf('.') + 1)..];

    /// <summary>A short mark of a text, not a protection.</summary>
    public static string CalculateMD5Hash(this string input) => Convert.ToHexString(System.Security.Cryptography.MD5.HashData(Encoding.ASCII.GetBytes(input)));
    /// <summary>
    /// The invariant culture keeps "/" and ":" as written; other cultures may put their own
    /// separators there.
    /// </summary>
    public static string GetSecondString() => TimeC.Cn.Now.ToString("yyyy/MM/dd HH:mm:ss", CultureInfo.InvariantCulture);

    /// <summary>Deletes every stored value but these, in one step: whenever the program stops, all are there or only these.</summary>
    public static void DeleteAllPrefsWithout(this IEnumerable<string> list)
    {
        // Reads the list once, before the transaction starts. An empty list keeps nothing.
        var kept = list.ToHashSet();
        App.Settings.Transaction(() =>
        {
            foreach (var (key, _) in App.Settings.Entries())
                if (!kept.Contains(key)) App.Settings.Delete(key);
        });
    }

    public static string SerializeDictionaryToJsonString<TKey, TValue>(this Dictionary<TKey, TValue>? dict) where TKey : notnull =>
        dict is { Count: > 0 } ? QmJson.Serialize(dict) ?? "" : "";

    public static bool IsNullOrEmpty([NotNullWhen(false)] this string? text) => string.IsNullOrEmpty(text);
    /// <summary>
    /// Null fails the pattern as well, so it counts as empty.
    /// </summary>
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this IReadOnlyCollection<T>? list) => list is not { Count: > 0 };

    public static void TryRemove<T>(this ICollection<T>? list, T item) => list?.Remove(item);
    /// <summary>
    /// A linked list has no direct access, so this walks from the start and costs more as index
    /// grows. Past the end it gives the default, which for numbers looks like a stored 0.
    /// </summary>
    public static T? GetDataByIndex<T>(this LinkedList<T> list, int index) => index < 0 ? default : list.ElementAtOrDefault(index);

    /// <summary>Null for an empty array, so it is no extension: other lists are never null.</summary>
    public static List<string>? ToList(string[]? texts) => texts is { Length: > 0 } ? [.. texts] : null;

    // The rules for minors as they were in 2024. For today's ask TimeC.Helper.
    public static long ConverIDNumToDate(string? idNum) => TimeC.Helper.ConverIDNumToDate(idNum);
    public static bool CheckIfBirthdateAdult(DateTime time, long birthDateTick) => TimeC.Helper.CheckIfBirthdateAdult(time, birthDateTick);
    public static bool CheckIfBirthdateSatisfyAge(DateTime time, int age, long birthDateTick) => TimeC.Helper.CheckIfBirthdateSatisfyAge(time, age, birthDateTick);
    public static bool CheckIfTimeBetweenTwoDate(DateTime dt, DateTime dt1, DateTime dt2) => TimeC.Helper.CheckIfTimeBetweenTwoDate(dt, dt1, dt2);
    public static bool IsLegalHoliday(DateTime time) => TimeC.Helper.IsHolidayOf2024(time);
    /// <summary>
    /// The holiday answer comes from IsLegalHoliday, so a change there shifts the play time too.
    /// </summary>
    public static bool IsInPlayTime(DateTime time) => TimeC.Helper.IsInPlayTime(time, IsLegalHoliday(time));

    /// <summary>Shows or hides the node of a component that may be gone.</summary>
    public static bool SetActive(this Component? com, bool flag)
    {
        if (!com) return false;

        com.Node.IsOn = flag;
        return true;
    }

    /// <summary>
    /// Drops the answer of SetActive, for callers that need a method without a result.
    /// </summary>
    public static void TrySetActive(this Component? com, bool active) => com.SetActive(active);

    public static void SetText(this Label? label, string str)
    {
        if (label) label.Text = str;
    }

    /// <summary>
    /// Null, "" and the JSON text null give a new empty dictionary, so callers can add to the
    /// result without a null check.
    /// </summary>
    public static Dictionary<TKey, TValue> DeserializeStringToDictionary<TKey, TValue>(this string? jsonStr) where TKey : notnull =>
        string.IsNullOrEmpty(jsonStr) ? [] : QmJson.Deserialize<Dictionary<TKey, TValue>>(jsonStr) ?? [];
}
