using System.Globalization;

namespace Nimbrook;

/// <summary>
/// The board of the last land that a newcomer has for himself. Nobody else is there: its other camps are made up once, on the device, and stay
/// where they are, while the player climbs.
/// </summary>
public static class NewcomersBoard
{
    const string Rows = "NewComer_Undead_RankInfo";
    const int Names = 279, Faces = 10, Rivals = 29, LettersOfId = 33;

    static readonly string[] gifts =
        ["Event_Elf2_Nest,2;LifeTree_1,1", "Event_Elf2_Nest,1;Dreamflower_7,1", "Event_Elf2_0,3;Dreamflower_6,1", "Event_Elf2_0,1;Dreamflower_5,1", "Dreamflower_4,1", "Dreamflower_3,1"];

    public static List<RankRewardData> Gifts => [.. gifts.Select(static (text, index) => RankRewardData.Of(EventArea.Event, EventLevelID.Undead, text, index))];

    /// <summary>It has begun, and its gift has not been given.</summary>
    public static bool IsOpen => !LocalDB.IsNewComerUndeadRankOver && LocalDB.NewComerUndeadEndTimeSec > 0;

    /// <summary>With the player's points, as long as they count. Among equals he stands first.</summary>
    public static List<RankData> RefreshNewComerUndeadRankInfo(int points)
    {
        var rows = Read();
        var mine = rows.Find(static row => row.IsSelf);
        if (mine == null)                               // nobody has been here, or somebody else
        {
            rows = [.. Enumerable.Range(0, Rivals).Select(CreateRival)];
            rows.Add(mine = new(GameLoginC.Uid, "", "", 0, 0));
        }
        if (LocalDB.GetServerSecTimeNow() < LocalDB.NewComerUndeadEndTimeSec && mine.Point < points) rows[rows.IndexOf(mine)] = mine with { Point = points };

        var me = PlayerInfoData.Instance.GetMyUserModel();
        rows = [.. rows
            .OrderByDescending(static row => row.Point)
            .ThenByDescending(static row => row.IsSelf)
            .Select((row, index) => row.IsSelf
                ? row with { Rank = index + 1, UserName = me.CampName, AvatarUrl = me.ProfilePicUrl }
                : row with { Rank = index + 1 })];
        App.Settings.Transaction(() =>
        {
            LocalSaveManager.SetString(Rows, JsonText.Of(rows.ConvertAll(Export)));
            LocalDB.UpdateNewComerRankIdx(rows.FindIndex(static row => row.IsSelf) + 1);
        });
        return rows;
    }

    static RankData CreateRival(int place) => new(
        RankData.OfNewcomers + RandStringByCharacterLength(LettersOfId), LanguageManager.GetText($"DragonName/Name_{Globals.RandomInt(0, Names)}"),
        $"Profile_picture_{Globals.RandomInt(1, Faces)}", 0, place switch
    {
        < 3 => 250000 + 13000 * (3 - place) + Globals.RandomInt(0, 998),
        < 10 => 50000 + 20000 * (10 - place) + Globals.RandomInt(0, 2998),
        < 20 => 5000 + 2000 * (20 - place) + Globals.RandomInt(0, 998),
        _ => 10 + 300 * (28 - place) + Globals.RandomInt(0, 98),
    });

    static string RandStringByCharacterLength(int length)
    {
        const string letters = "0123456789qazwsxedcrfvtgbyhnujmikolpQAZWSXEDCRFVTGBYHNUJIKOLP";
        return string.Concat(Enumerable.Range(0, length).Select(static _ => letters[Globals.RandomInt(0, letters.Length - 1)]));
    }

    /// <summary>Its place is paid once, when the land has gone and the player is at home. Nothing is left of the board then.</summary>
    public static void TrySendUndeadRankReward()
    {
        if (!IsOpen || LocalDB.GetServerSecTimeNow() <= LocalDB.NewComerUndeadEndTimeSec) return;

        OfferClaim.Run(static () => Endings.Run(static () =>
        {
            int place = LocalDB.NewComerUndeadRankIdx;
            if (Read().Exists(static row => row.IsSelf) && Gifts.Find(group => group.Covers(place)) is { } gift) CommonMythicDungeon.SendRankReward(EventArea.Event, EventLevelID.Undead, gift, place);
            LocalDB.UpdateNewComerUndeadTimeSec(LocalDB.NewComerUndeadStartTimeSec, LocalDB.NewComerUndeadEndTimeSec, isOver: true);
            LocalDB.TryDeleteNewComerRankInfo();
        }));
    }

    // Places are stored from 0.

    static Dictionary<string, object?> Export(RankData row) => new()
    {
        ["rankIdx"] = (row.Rank - 1).ToString(CultureInfo.InvariantCulture),
        ["uid"] = row.Uid,
        ["score"] = row.Point.ToString(CultureInfo.InvariantCulture),
        ["userName"] = row.UserName,
        ["avatarUrl"] = row.AvatarUrl,
        ["tag"] = row.Tag,
    };

    static List<RankData> Read() => QuenbyJson.Deserialize(LocalSaveManager.GetString(Rows, "")) is not List<object?> rows ? []
        : [.. rows
            .OfType<Dictionary<string, object?>>()
            .Select(static row => new RankData(
                ServerUtils.GetString(row, "uid"), ServerUtils.GetString(row, "userName"), ServerUtils.GetString(row, "avatarUrl"),
                ServerUtils.GetInt(row, "rankIdx") + 1, ServerUtils.GetInt(row, "score"), ServerUtils.GetString(row, "tag")))];
}
