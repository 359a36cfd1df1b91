namespace XUtils;

public static partial class Tools
{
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
}
