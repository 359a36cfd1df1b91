/*
 * Takes texts for two ranges of 100 numbers from arrays, others from Get.
 */
namespace Nimbrook;

public static partial class IntToString
{
    public static string GetLargeNum1(int n) => n is >= 10000 and < 10100 ? largeNumKeys1[n - 10000] : Get(n);
    public static string GetLargeNum2(int n) => n is >= 20000 and < 20100 ? largeNumKeys2[n - 20000] : Get(n);
}
