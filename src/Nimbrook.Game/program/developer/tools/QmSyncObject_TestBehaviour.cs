/*
 * Checks JSON, SHA-256 and keyed sync objects against fixed expectations and logs each result. Run
 * goes on after a failed check, and its local functions share allPassed, which Check clears.
 * Filled builds the sample objects, CheckValues reads them back, and FailureOf turns an exception
 * into a name that can be compared.
 */
using System.Security.Cryptography;
using System.Text;

namespace Nimbrook;

/// <summary>For developers: whether saved records are written and read as they should be, in this very program. Touches nothing that is saved.</summary>
public static class QmSyncObject_TestBehaviour
{
    /// <summary>
    /// The positions are the keys in Written: TestInt is "0", TestNested is "3". A new order would
    /// break that text. TestMissing is never set.
    /// </summary>
    enum Keys { TestInt, TestFloat, TestBool, TestNested, TestMissing }

    sealed class Test_SyncData : KeyedSyncObject<Keys>;

    const string Sample = """{"array":[1.44,2,3,"hello",15],"object":{"key1":"value1","key2":256},"string":"Say \"hello\" to them","unicode":"ぁ Menú sesión","int":65536,"float":3.1415926,"bool":true,"null":null}""";
    /// <summary>
    /// Differs from Sample in two places: letters beyond ASCII are escaped, and 3.1415926 becomes
    /// 3.1415925, the shortest text for the nearest float. The order of keys must stay the same.
    /// </summary>
    const string SampleWritten = """{"array":[1.44,2,3,"hello",15],"object":{"key1":"value1","key2":256}"""
        + ""","string":"Say \"hello\" to them","unicode":"\u3041 Men\u00fa sesi\u00f3n","int":65536,"float":3.1415925,"bool":true,"null":null}""";
    const string Digest = "FeKw08M4keuw8e9gnsQZQgwg4yDOlMZfvIwzEkSOsiU=";              // of 123456789
    const string Written = """{"0":3,"1":3.14159,"2":true,"3":{"0":345,"1":7.89,"2":true}}""";

    /// <summary>Writes a line for each check. False when one of them failed.</summary>
    public static bool Run()
    {
        bool allPassed = true;
        Log.Info(" ===== START TEST: JSON =====");
        // If the result is no object, an empty dictionary takes its place, so the checks below
        // fail one by one instead of throwing.
        var root = JsonReader.Read(Sample) as Dictionary<string, object?> ?? [];
        Check("decode int", 65536, root.GetValueOrDefault("int"));
        Check("decode float", 1.44f, (root.GetValueOrDefault("array") as List<object?>)?[0]);
        Check("decode string", "Say \"hello\" to them", root.GetValueOrDefault("string"));
        Check("decode unicode", "ぁ Menú sesión", root.GetValueOrDefault("unicode"));
        Check("decode nested int", 256, (root.GetValueOrDefault("object") as Dictionary<string, object?>)?.GetValueOrDefault("key2"));
        Check("re-encode json", SampleWritten, JsonText.Of(root));
        Log.Info(" ===== END TEST: JSON =====");

        Log.Info(" ===== START TEST: SHA256 Hash =====");
        using (var blocks = IncrementalHash.CreateHash(HashAlgorithmName.SHA256))
        {
            // A hash over successive blocks equals that of the joined bytes, hence the same Digest
            // for both checks.
            foreach (string block in (string[])["123", "456", "789"]) blocks.AppendData(Encoding.ASCII.GetBytes(block));
            Check("multi-hash", Digest, Convert.ToBase64String(blocks.GetHashAndReset()));
        }
        Check("single-hash", Digest, Convert.ToBase64String(SHA256.HashData("123456789"u8)));
        Log.Info(" ===== END TEST: SHA256 Hash =====");

        Log.Info(" ===== START TEST: QmSyncData =====");
        var nested = Filled(345, 7.89f);
        var data = Filled(3, 3.14159f);
        // Stored as a QmSyncObject and asked for below as Test_SyncData, so that the change of
        // type is tested too.
        data.SetValue((int)Keys.TestNested, new QmSyncObject(nested));
        CheckValues("", data, 3, 3.14159f);
        Check("missing value", 0, data.GetInt((int)Keys.TestMissing));
        CheckValues("nested ", data.GetSyncObject<Test_SyncData>((int)Keys.TestNested), 345, 7.89f);
        Check("json encoding", Written, data.ToString());
        var read = new Test_SyncData();
        read.ReadFromIntKeyJson(Written);
        CheckValues("decoded ", read, 3, 3.14159f);
        // An int asked for as a float must throw, not be converted.
        Check("invalid value", nameof(InvalidCastException), FailureOf(() => data.GetValue<float>($"{(int)Keys.TestInt}")));
        Log.Info(" ===== END TEST: QmSyncData =====");
        return allPassed;

        void CheckValues(string name, QmSyncObject of, int whole, float number)
        {
            Check(name + "int", whole, of.GetInt((int)Keys.TestInt));
            Check(name + "float", number, of.GetFloat((int)Keys.TestFloat));
            Check(name + "bool", true, of.GetBool((int)Keys.TestBool));
        }

        void Check(string name, object expected, object? result)
        {
            // Boxed numbers are equal only if their types agree: 65536 as a long would fail
            // against the int. So the type is checked along with the value, and a null result
            // fails.
            if (expected.Equals(result)) { Log.Info(name + ": PASSED!"); return; }

            allPassed = false;
            Log.Error($"{name}: FAILED!  expected={expected}  result={result}");
        }
    }

    static Test_SyncData Filled(int whole, float number)
    {
        var data = new Test_SyncData();
        data.SetValue((int)Keys.TestInt, whole);
        data.SetValue((int)Keys.TestFloat, number);
        data.SetValue((int)Keys.TestBool, true);
        return data;
    }

    static string FailureOf(Action read)
    {
        try { read(); }
        catch (Exception error) { return error.GetType().Name; }
        // Without an exception this text is compared with the expected name, and the check fails.
        return "nothing";
    }
}
