/*
 * Offers the game one static door to the services: nearly every method turns its arguments into a
 * named call and passes it to Ask, Tell or Open. Ask is used where an answer is returned, and gets
 * a value of the answer's type before the call's name. The names are plain strings, so the
 * compiler does not notice a misspelt one. FileLRUCache works differently and does its work here:
 * DownloadFile looks in the folder, fetches what is not there, and lets MoveToFront renew the
 * order, delete what is too much and write the index.
 */
using System.Text;

namespace Nimbrook;

// The services' own store of small values, in named collections. Calls without a name go to its default one.
public static partial class QuenbySdk
{
    public static void OnExit() => Open("onQuit");
    public static void OnKill() => Open("onKill");

    public static string CalculateMD5Hash(string input) => MD5Tool.CalculateMD5Hash(input);

    public static int GetRemoteConfigInt(string remoteKey) => Ask(0, "getRemoteConfigInt", remoteKey);
    /// <summary>
    /// The literal settles which type Ask returns: with a plain 0 it would be int, and the answer
    /// would be widened to long only afterwards.
    /// </summary>
    public static long GetRemoteConfigLong(string remoteKey) => Ask(0L, "getRemoteConfigLong", remoteKey);
    public static double GetRemoteConfigDouble(string remoteKey) => Ask(0.0, "getRemoteConfigDouble", remoteKey);
    public static string GetRemoteConfigString(string remoteKey) => Ask("", "getRemoteConfigString", remoteKey);
    /// <summary>
    /// The type has to be written out, because a bare null gives the compiler nothing to infer it
    /// from. Callers must be ready for null here, unlike with the remote strings.
    /// </summary>
    public static string? GetExtraData() => Ask<string?>(null, "getExtraData");
    public static string EncodeParams(string dataStr) => Ask("", "encodeParams", dataStr);
    public static string GetAppStoreVersion() => "Default";
    public static void ShowRealNameInputDialog() => Tell("showRealNameInputDialog");

    /// <summary>
    /// Plain numbers, not bits, and not laid out as a grid: the middle of the left side is 8 and
    /// that of the right side 9, after the corners. A position can't be calculated from row and
    /// column.
    /// </summary>
    public const int POS_BANNER_LEFT_TOP = 1, POS_BANNER_LEFT_BOTTOM = 2, POS_BANNER_MIDDLE_TOP = 3, POS_BANNER_MIDDLE_BOTTOM = 4, POS_BANNER_MIDDLE_MIDDLE = 5,
        POS_BANNER_RIGHT_TOP = 6, POS_BANNER_RIGHT_BOTTOM = 7, POS_BANNER_LEFT_MIDDLE = 8, POS_BANNER_RIGHT_MIDDLE = 9;
    /// <summary>
    /// They can be joined with |, so that top and left together are 1 | 4 = 5. A further one would
    /// need a power of two that is still free, such as 32.
    /// </summary>
    public const int ANIMATE_BANNER_NONE = 0, ANIMATE_BANNER_TOP = 1, ANIMATE_BANNER_BOTTOM = 2, ANIMATE_BANNER_LEFT = 4, ANIMATE_BANNER_RIGHT = 8, ANIMATE_BANNER_ROTATION = 16;  // bits
    /// <summary>
    /// Sends no call, but only replaces the number in minSinceLast.
    /// </summary>
    public static void BackHomeAdTimeDelta(int minAdTimeDelta) => minSinceLast = minAdTimeDelta;
    public static void ShowMore() => Open("moreGame");
    public static bool HasRewardedInterstitial() => Ask(false, "hasRewardedInterstitial");
    public static void ShowRewardedInterstitial(int rewardId) => Open("showRewardedInterstitial", rewardId);
    /// <summary>
    /// Shares its call name with the overload above, but goes through Tell and puts the tag before
    /// the number.
    /// </summary>
    public static void ShowRewardedInterstitial(string tag, int rewardId) => Tell("showRewardedInterstitial", tag, rewardId);

    public static bool HasBanner(string tag) => Ask(false, "hasBanner", tag);
    public static void CloseBanner() => Tell("closeBanner");

    /// <summary>Adverts that lie within the game's own picture, in pixels.</summary>
    public static bool HasNativeAd(string tag) => Ask(false, "hasNative", tag);
    public static void ShowNativeAd(string tag, int yPercent) => Tell("showNative", tag, yPercent);
    /// <summary>
    /// Goes out under another name than the overload with yPercent: "showNativeBanner" and not
    /// "showNative". The returned bool is the answer to that call.
    /// </summary>
    public static bool ShowNativeAd(string tag, int xPixel, int yPixel, string configJson) => Ask(false, "showNativeBanner", tag, xPixel, yPixel, configJson);
    /// <summary>
    /// Uses the same call name as the overload with whole pixels, but with six arguments instead of
    /// four and with floats for the place. Number, order and type of the arguments are therefore
    /// part of the call.
    /// </summary>
    public static bool ShowNativeAdWithFrame(string tag, float xPixel, float yPixel, float width, float height, string configJson) =>
        Ask(false, "showNativeBanner", tag, xPixel, yPixel, width, height, configJson);
    public static void CloseNativeAd(string tag) => Tell("closeNativeBanner", tag);
    public static void HideNativeAd(string tag) => Tell("hideNative", tag);

    public const int PAYMENT_RESULT_SUCCESS = 1, PAYMENT_RESULT_FAILS = 2, PAYMENT_RESULT_CANCEL = 3;

    /// <summary>
    /// A fixed answer that asks nobody; IsPaymentValid is the one that puts a question to the
    /// services.
    /// </summary>
    public static bool IsPayEnabled() => true;
    public static bool IsPaymentValid() => Ask(false, "isPaymentValid");
    public static void SetPayVerifyUrl(string url) => Tell("setPayVerifyUrl", url);
    public static void GetPaymentDataAsyn(int billingId) => Tell("getPaymentDataAsyn", billingId);
    public static void GetPaymentDatasAsyn(string billingIds) => Tell("getPaymentDatasAsyn", billingIds);
    public static void TrackScreen(string screenClass, string screenName) => Tell("trackScreen", screenClass, screenName);
    public static void SetUserTag(string tag) => Tell("setUserTag", tag);

    public enum SnsEventType
    {
        /// <summary>
        /// Only the first number is written and the others count on from it: LoginFailed is 2,
        /// ShareSuccess 9, ShareCancel 11. A new member belongs at the end, since one in the middle
        /// would shift those behind it.
        /// </summary>
        LoginSuccess = 1, LoginFailed, InviteSuccess, InviteFailed, ChallengeSuccess, ChallengeFailed, LikeSuccess, LikeFailed, ShareSuccess, ShareFailed, ShareCancel,
    }

    /// <summary>How often a message of the device comes again.</summary>
    public enum LocalPushType
    {
        /// <summary>
        /// Every number is written out because they don't run on without gaps: after 128 comes 512,
        /// and 256 is left out.
        /// </summary>
        NoCycle = 0, YearCycle = 4, MonthCycle = 8, DayCycle = 16, HourCycle = 32, MinuteCycle = 64, SecondCycle = 128, WeekDayCycle = 512, WeekDayOrDinalCycle = 1024,
    }

    public const string ShareHashTag = "#Nimbrook";
    public static void ShareWithURL(string shareID, string url, string quote, string hashTag) => Tell("share", shareID, url, quote, hashTag);
    public static void InAppReview() => Tell("inAppReview");
    public static void CheckUpdate() => Tell("checkUpdate");
    public static void Alert(string title, string message) => Open("alert", title, message);
    public static void DisplayUrl(string title, string url) => Tell("displayUrl", title, url);
    public static void OpenPhoto() => Tell("openCamera");
    public static void JoinQQGroup(string id, string key) => Tell("joinQQGroup", id, key);
    /// <summary>
    /// The value given to Ask is true here, while the other yes-or-no questions with a fixed value
    /// give false.
    /// </summary>
    public static bool IsNetworkConnected() => Ask(true, "isNetworkConnected");
    public static bool IsIPhoneX() => false;

    public static bool IsNotificationEnabled() => Ask(false, "isNotificationEnabled");
    public static void OpenNotificationSettings() => Tell("openNotificationSettings");
    public static void CancelNotification(string tag) => Tell("cancelNotification", tag);
    public static void InAppMessageDismissed() => Tell("inAppMessageDismissed");
    public static void InAppMessageClicked() => Tell("inAppMessageClicked", 0);

    public static void HideProgressBar()
    {
        // The call goes out only while the flag is set, and the flag is cleared before it, so a
        // second call in a row does nothing.
        if (!isProgressBarShown) return;

        isProgressBarShown = false;
        Tell("hideProgressBar");
    }

    /// <summary>
    /// Files from the network, kept in a folder under the digest of their address. When there are too many, the one goes that was not asked
    /// for the longest. An index beside them keeps their order for the next start.
    /// </summary>
    public sealed class FileLRUCache(int maxCapacity)
    {
        /// <summary>
        /// An index entry is the name, "^_^" and the path, and entries are joined by "@^@". The
        /// index lies in the same folder as the files, but can't clash with one: its name has 11
        /// letters, while IsName asks for 32 hex digits.
        /// </summary>
        const string CACHE_FILE = "filedirmeta", SPLIT_FLAG = "@^@", KEY_VALUE_SPLIT_FLAG = "^_^";
        /// <summary>
        /// The limit itself still counts as an error: 1000 bytes are refused and 1001 are taken. It
        /// holds for kept files, for fetched ones and for those of LoadLocalFile.
        /// </summary>
        const int LongestError = 1000;                  // bytes; what somebody wants is longer

        static readonly string defFilePath = Path.Combine(App.DataFolder, "filecache");

        /// <summary>
        /// Read once for each instance, while folder and index are shared by all instances. Two of
        /// them side by side would not see each other's changes to the order.
        /// </summary>
        readonly List<string> names = ReadIndex();      // the last used first

        /// <summary>
        /// Asks only whether the file exists; it neither reads it nor counts as a use that would
        /// move it to the front.
        /// </summary>
        public static bool FileDownloaded(string url) => File.Exists(PathOf(CalculateMD5Hash(url)));

        static string PathOf(string name) => Path.Combine(defFilePath, name);

        /// <summary>Calls back with the path and what is in the file, or with null when it is not to be had.</summary>
        public async Task DownloadFile(string url, Action<string, byte[]?>? resultEvent)
        {
            // Without an address there is nothing to look up, so the callback gets an empty path
            // and null at once.
            if (url == "") { resultEvent?.Invoke("", null); return; }

            string name = CalculateMD5Hash(url), path = PathOf(name);
            // A kept copy wins and the network is not asked, so a file that changes under the same
            // address is not noticed while the old copy lies here.
            byte[]? kept = Read(path), data = kept ?? await Fetch(url);
            // A fetched file enters the list only when it was written, so that no name stands
            // there without its file. A kept one was written before and just moves to the front.
            if (data != null && (kept != null || QmFileHandler.WriteWhole(path, data))) MoveToFront(name);
            // The data is handed over even when writing failed, and the path even when there is no
            // data. Whoever listens must look at the data, not at the path, to know how it went.
            resultEvent?.Invoke(path, data);
        }

        /// <summary>The same for any file of this device.</summary>
        public static void LoadLocalFile(string filePath, Action<string, byte[]?>? resultEvent) => resultEvent?.Invoke(filePath, Read(filePath));

        /// <summary>
        /// A missing file, a null from the handler and a file within the error limit all end as
        /// null, which DownloadFile takes as the sign to fetch.
        /// </summary>
        static byte[]? Read(string path) => File.Exists(path) && QmFileHandler.Read(path) is { Length: > LongestError } data ? data : null;

        static async Task<byte[]?> Fetch(string url)
        {
            // The pattern also fails on null, so no answer and too short an answer take the same
            // way to the warning.
            if (await Web.Get(url) is { Length: > LongestError } data) return data;

            Log.Warn("Download File error, url: " + url);
            return null;
        }

        void MoveToFront(string name)
        {
            // Taking the name out first keeps it from standing in the list twice; for a new name
            // this does nothing.
            names.Remove(name);
            names.Insert(0, name);
            // With room for 2 and the names A, B, a new C gives C, A, B; B's file is deleted and
            // C, A stay. The file goes before its name, because the name is needed for the path.
            // maxCapacity must be at least 1 for the newest file to survive, and must not be
            // negative, or the loop would reach into an empty list.
            for (; names.Count > maxCapacity; names.RemoveAt(names.Count - 1)) QmFileHandler.Delete(PathOf(names[^1]));
            // The whole index is written again at each use, even if only the order changed. The
            // path in an entry is not read back: ReadIndex takes the name and PathOf builds the
            // path anew.
            QmFileHandler.WriteWhole(PathOf(CACHE_FILE), Encoding.UTF8.GetBytes(string.Join(SPLIT_FLAG, names.Select(static name => name + KEY_VALUE_SPLIT_FLAG + PathOf(name)))));
        }

        /// <summary>Only names that this cache gives are taken: another one could lead to any file, which would be deleted one day.</summary>
        static List<string> ReadIndex()
        {
            try
            {
                // Done before anything is read, so the folder is there for the later writes of
                // DownloadFile as well.
                Directory.CreateDirectory(defFilePath);
                // The order of the text is kept, so the last used stays in front. If maxCapacity
                // is smaller than in the last run, the surplus goes only at the next MoveToFront.
                return File.Exists(PathOf(CACHE_FILE))
                    ? [.. File.ReadAllText(PathOf(CACHE_FILE)).Split(SPLIT_FLAG).Select(static entry => entry.Split(KEY_VALUE_SPLIT_FLAG)[0]).Where(IsName).Distinct()] : [];
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                Log.Error(error, "FileLRUCache init error");
                // The cache then starts with an empty list, but files in the folder stay usable:
                // DownloadFile finds them by path and lists them again.
                return [];
            }
        }

        /// <summary>
        /// This is the form of an MD5 digest in lower-case hex, so CalculateMD5Hash must write
        /// small letters for names to outlast a restart. Names whose file has gone drop out too.
        /// </summary>
        static bool IsName(string name) => name.Length == 32 && name.All(char.IsAsciiHexDigitLower) && File.Exists(PathOf(name));
    }

    public static void IsSubscribeSystemMessage(string tmplId, Action<bool, string> action) => Mini?.IsSubscribeSystemMessage(tmplId, action);

    public static void MMKVWithId(string collectionName) => Tell("mmkvWithId", collectionName);
    public static void MMRemoveKey(string key) => Tell("mmRemoveKey", key);
    /// <summary>
    /// The calls ending in 2 take the collection's name as first argument and pass it on ahead of
    /// the key.
    /// </summary>
    public static void MMRemoveKey2(string collectionName, string key) => Tell("mmRemoveKey2", collectionName, key);
    public static bool MMContainsKey(string key) => Ask(false, "mmContainsKey", key);
    public static bool MMContainsKey2(string collectionName, string key) => Ask(false, "mmContainsKey2", collectionName, key);

    public static void MMSetStringValue(string key, string value) => Tell("mmSetStringValue", key, value);
    public static void MMSetStringValue2(string collectionName, string key, string value) => Tell("mmSetStringValue2", collectionName, key, value);
    /// <summary>
    /// The default goes along twice: to Ask as its first value, and as the last argument of the
    /// call itself. The getters below do the same.
    /// </summary>
    public static string? MMGetStringValue(string key, string? defaultValue) => Ask(defaultValue, "mmGetStringValue", key, defaultValue);
    public static string? MMGetStringValue2(string collectionName, string key, string? defaultValue) => Ask(defaultValue, "mmGetStringValue2", collectionName, key, defaultValue);

    public static void MMSetIntValue(string key, int value) => Tell("mmSetIntValue", key, value);
    public static void MMSetIntValue2(string collectionName, string key, int value) => Tell("mmSetIntValue2", collectionName, key, value);
    public static int MMGetIntValue(string key, int defaultValue) => Ask(defaultValue, "mmGetIntValue", key, defaultValue);
    public static int MMGetIntValue2(string collectionName, string key, int defaultValue) => Ask(defaultValue, "mmGetIntValue2", collectionName, key, defaultValue);

    public static void MMSetLongValue(string key, long value) => Tell("mmSetLongValue", key, value);
    public static void MMSetLongValue2(string collectionName, string key, long value) => Tell("mmSetLongValue2", collectionName, key, value);
    public static long MMGetLongValue(string key, long defaultValue) => Ask(defaultValue, "mmGetLongValue", key, defaultValue);
    public static long MMGetLongValue2(string collectionName, string key, long defaultValue) => Ask(defaultValue, "mmGetLongValue2", collectionName, key, defaultValue);

    public static void MMSetBoolValue(string key, bool value) => Tell("mmSetBoolValue", key, value);
    public static void MMSetBoolValue2(string collectionName, string key, bool value) => Tell("mmSetBoolValue2", collectionName, key, value);
    public static bool MMGetBoolValue(string key, bool defaultValue) => Ask(defaultValue, "mmGetBoolValue", key, defaultValue);
    public static bool MMGetBoolValue2(string collectionName, string key, bool defaultValue) => Ask(defaultValue, "mmGetBoolValue2", collectionName, key, defaultValue);
}
