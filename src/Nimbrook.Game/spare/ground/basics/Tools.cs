using System.Globalization;
using System.Reflection;

namespace XUtils;

public static partial class Tools
{
    public static Node Instantiate(Node template, Vector3 localPos, Quaternion localRotation) => Instantiate(template, null, localPos, localRotation, template.Scale);

    public static Node Instantiate(Node template, Node? parent, Vector3 localPos, Quaternion? localRotation = null, Vector3? localScale = null) =>
        Place(template.Copy(parent), localPos, localRotation, localScale);

    public static Node Instantiate(Template template, Node? parent, Vector3 localPos, Quaternion? localRotation = null, Vector3? localScale = null) =>
        Place(template.Create(parent), localPos, localRotation, localScale);

    /// <summary>Copies the node of a component and gives the copy's component.</summary>
    public static T? Instantiate<T>(T? template, Node? parent, Vector3 localPos, Quaternion? localRotation = null, Vector3? localScale = null) where T : Component =>
        template ? Instantiate(template.Node, parent, localPos, localRotation, localScale).Get<T>() : null;

    public static Node instantiateUI(Node template, Node parent) => template.Copy(parent);
    public static Node instantiateUI(Node template, Node parent, Vector3 localPos) => Instantiate(template, parent, localPos, template.Rotation, template.Scale);

    public static Node InstantiateRectTransform(Node rTrans, Node parent, Vector2 anchorPos, Vector3 localScale) =>
        Instantiate(rTrans, parent, new(anchorPos, rTrans.Position.Z), rTrans.Rotation, localScale);

    /// <summary>A copy that stands as the original does, for a tutorial to point at. Its movements stay behind.</summary>
    public static Node instantiateGuideUI(Node uiElement, Node parent, bool active)
    {
        var copy = instantiateUI(uiElement, parent, uiElement.Position);
        DestroyComponent<Clips>(copy);
        copy.IsOn = active;
        return copy;
    }

    public static void DestroyChildren(Node root)
    {
        for (int i = root.Children.Count - 1; i >= 0; i--) root.Children[i].Destroy();
    }

    public static void SetLayerRecursive(Node? trans, int layer) => Globals.SetLayerOnAll(trans, layer);

    /// <summary>The names from below the root down to the target: "Body/Flame".</summary>
    public static string GetUIAddress(Node root, Node targetGo)
    {
        string path = targetGo.Name;
        for (var node = targetGo.Parent; node && node != root && node.Parent; node = node.Parent) path = $"{node.Name}/{path}";
        return path;
    }

    public static T? GetComponent<T>(Node? trans, bool includeChild = false, bool includeInactive = false) where T : Component =>
        !trans ? null : includeChild ? trans.Get<T>().Alive() ?? trans.Below<T>(includeInactive) : trans.Get<T>();

    public static void DestroyComponent<T>(Node? trans, bool includeChild = false, bool includeInactive = false) where T : Component
    {
        foreach (var component in GetComponents<T>(trans, includeChild, includeInactive)) component.DestroyNow();
    }

    public enum VectorDir { X, Y, Z }

    const float Inaccuracy = 0.001f;

    public static bool FloatEqual(float l, float r, float inacc = Inaccuracy) => Math.Abs(l - r) < inacc;
    public static bool FloatBigger(float l, float r, float inacc = Inaccuracy) => l - r > inacc;
    public static bool FloatBiggerOrEqual(float l, float r, float inacc = Inaccuracy) => FloatBigger(l, r, inacc) || FloatEqual(l, r, inacc);
    /// <summary>Both above zero, or both below.</summary>
    public static bool FloatFlagEqual(float l, float r) => l > 0 && r > 0 || l < 0 && r < 0;

    /// <summary>Saves keep these.</summary>
    public static int BoolToInt(bool state) => state ? 1 : 0;
    public static bool IntToBool(int value) => value > 0;

    /// <summary>The largest number that divides both; 0 when one of them is 0.</summary>
    public static int gcd(int a, int b)
    {
        if (a == 0 || b == 0) return 0;
        while (b != 0) (a, b) = (b, a % b);
        return a;
    }

    public static int lcm(int a, int b) => a == 0 || b == 0 ? 0 : a / gcd(a, b) * b;
    public static int lcm(List<int> value) => value.Aggregate(lcm);

    /// <summary>The place of the nearest number, the first of several.</summary>
    public static int getClosedValueInList(List<float> lists, float targetValue)
    {
        int closest = 0;
        for (int i = 1; i < lists.Count; i++)
            if (Math.Abs(lists[i] - targetValue) < Math.Abs(lists[closest] - targetValue)) closest = i;
        return closest;
    }

    public static bool IntArraryContainsValue(int[]? arrary, int targetValue) => arrary?.Contains(targetValue) == true;
    public static int CountTimes<T>(List<T> inputList, T searchItem) => inputList.Count(item => Equals(item, searchItem));
    public static void CombineArray<T>(T[] array1, T[] array2, out T[] target) => target = [.. array1, .. array2];

    /// <summary>The axis along which it is longest.</summary>
    public static VectorDir GetVectorDir(Vector3 vector) =>
        vector.X > vector.Y && vector.X > vector.Z ? VectorDir.X : vector.Y > vector.X && vector.Z > vector.X ? VectorDir.Y : VectorDir.Z;

    /// <summary>Seen from above.</summary>
    public static bool checkPointOnTheLeftOFLine(Vector3 A_B, Vector3 A_P) => A_B.X * A_P.Z - A_B.Z * A_P.X < 0;

    /// <summary>Calls a public method by the name that stands in the data of a tutorial; nothing when there is none.</summary>
    public static void InvokeMethod(object? objInstance, string methodName, params object?[]? parameters) =>
        objInstance?.GetType().GetMethod(methodName, BindingFlags.Public | BindingFlags.Instance | BindingFlags.Static)?.Invoke(objInstance, parameters);

    /// <summary>What a sprite shows, without the rest of its page.</summary>
    public static Picture? textureFromSprite(Sprite sprite) => sprite.Picture;

    public static string getNumPartFromString(string str) => string.Concat(str.Where(char.IsAsciiDigit));
    public static string getLetterPartFromString(string str) => string.Concat(str.Where(sign => !char.IsAsciiDigit(sign)));

    /// <summary>Minutes, seconds and hundredths.</summary>
    public static string ConvertToMinuteTimeWithMilliSec(long milliTime) => $"{ConvertToMinuteTimeNoMilliSec(milliTime)}:{Milliseconds(milliTime).Milliseconds / 10:00}";
    public static string ConvertToMinuteTimeNoMilliSec(long milliTime) => $"{(int)Milliseconds(milliTime).TotalMinutes:00}:{Milliseconds(milliTime).Seconds:00}";
    public static string ConvertToHourTime(long milliTime) => Clock(Milliseconds(milliTime));
    public static string ConvertToHourTimeBySeconds(long secondTime) => Clock(TimeSpan.FromSeconds(secondTime));
    public static string ConvertSecondToDHMTime(long second) => $"{second / SecondsPerDay} {second / 3600 % 24:00}:{second / 60 % 60:00}";
    public static string ConvertSecondToMSTime(long second) => $"{second / 60 % 60}m {second % 60}s";
    public static string ConvertDateTimeToDHM(DateTime datetime) => $"{datetime.Day}d {datetime.Hour}:{datetime.Minute}";
    public static long ConvertDateTimeToSecond4(DateTime dateTime) => ConvertDateTimeToSecond0(dateTime);
    public static long ConvertLocalDateTimeToSecond(DateTime dateTime) => ConvertDateTimeToSecond0(dateTime);

    /// <summary>From "2020-1-31-8-30-0"; what is missing at the end is the beginning. 0 without a text or such a date.</summary>
    public static long ConvertDateTimeToSecond1(string? dateStr) => TryRead(dateStr, out var time) ? ConvertDateTimeToSecond0(time) : 0;
    /// <summary>The same as a date, or now.</summary>
    public static DateTime ConvertDateTimeToDateTime(string? dateStr) => TryRead(dateStr, out var time) ? time : TimeC.Cn.Now;

    /// <summary>From "20200131". 0 without a text, now for one of another form.</summary>
    public static long ConvertDateTimeToSecond2(string? dateStr) => ReadExactly(dateStr, Consts.TimeFormat_Day);
    public static long ConvertDateTimeToSecond3(string? dateStr) => ReadExactly(dateStr, Consts.TimeFormat_second);
    public static DateTime ConvertTimeStampToLocalDateTime(long timeStamp) => TimeC.Cn.FromUnixTime(timeStamp);
    public static DateTime ConvertTimeStampToUniversalDateTime(long timeStamp) => TimeC.Cn.FromUnixTime(timeStamp);

    /// <summary>Until Sunday begins.</summary>
    public static int GetCurrentWeekRemainSeconds() => GetCurrentDayRemainSeconds() + (6 - (int)TimeC.Cn.Now.DayOfWeek) * SecondsPerDay;

    public static List<T> GetComponents<T>(Node? trans, bool includeChild = false, bool includeInactive = false) where T : Component =>
        GetComponents<T>([trans], includeChild, includeInactive);

    public static List<T> GetComponentsInRealChildren<T>(Node go, bool includeInactive = false) where T : Component =>
        GetComponents<T>(go.Children.Where(child => includeInactive || child.IsOn));

    static TimeSpan Milliseconds(long milliTime) => TimeSpan.FromMilliseconds(Math.Max(0, milliTime));

    static bool TryRead(string? dateStr, out DateTime time)
    {
        time = default;
        if (string.IsNullOrEmpty(dateStr)) return false;

        int[] parts = [1970, 1, 1, 0, 0, 0];
        string[] given = dateStr.Split('-');
        for (int i = 0; i < parts.Length && i < given.Length; i++) parts[i] = given[i].Int32();
        try { time = new(parts[0], parts[1], parts[2], parts[3], parts[4], parts[5]); }
        catch (ArgumentOutOfRangeException)
        {
            Log.Error("There is no date " + dateStr);
            return false;
        }
        return true;
    }

    static long ReadExactly(string? dateStr, string format)
    {
        if (string.IsNullOrEmpty(dateStr)) return 0;
        if (DateTime.TryParseExact(dateStr, format, CultureInfo.InvariantCulture, DateTimeStyles.None, out var time)) return ConvertDateTimeToSecond0(time);

        Log.Error("Parse date str failed:::" + dateStr);
        return ConvertCurDateTimeToSecond();
    }

    public static long ConvertCurDateTimeToSecond() => ConvertDateTimeToSecond0(TimeC.Cn.Now);
}
