using System.Globalization;

namespace Nimbrook;

/// <summary>What the camp looks like in a part of the year: a row of the sheet "CampSeasons". Its templates lie below "Season/" and its name. Land looks at the day when it is made.</summary>
public sealed class CampSeason
{
    static List<CampSeason> seasons = [];

    readonly int from, until;                           // month * 100 + day; the last day is the next season's

    public string Name { get; }
    public Material? Ground { get; }

    CampSeason(ExcelRow row)
    {
        (Name, from, until) = (row["Season"].String, DayOf("From"), DayOf("Until"));
        Ground = LevelData.GroundOf(row);

        int DayOf(string column) => row[column].StringArray is [var month, var day] ? int.Parse(month, CultureInfo.InvariantCulture) * 100 + int.Parse(day, CultureInfo.InvariantCulture) : 0;
    }

    public static void Load() => seasons = [.. new ExcelTextDatabase().InitByResources("CampSeasons").Rows.Select(static row => new CampSeason(row))];

    /// <summary>Null on most days, and everywhere but in camps.</summary>
    public static CampSeason? In(LevelData? place) => place is { LevelID: Consts.LEVEL_HOME } ? On(TimeC.Cn.Now) : null;

    /// <summary>The first that has the day. One that ends on the day of its beginning lasts all year.</summary>
    internal static CampSeason? On(DateTime day) => seasons.Find(season => season.Has(day.Month * 100 + day.Day));

    bool Has(int day) => from < until ? day >= from && day < until : day >= from || day < until;

    public string Sky => "Sky/Level_Home_" + Name;

    /// <summary>"Falling" from the sky, "Plants" between the cells, and what the camp's own things wear. Null for what stays as it is.</summary>
    public Template? Part(string part) => $"Season/{Name}/{part}" is var address && Assets.Has<Template>(address) ? Assets.Get<Template>(address) : null;
}

/// <summary>On a thing that belongs to the camp: it is dressed for the season.</summary>
public sealed class SeasonDress : Component
{
    public string Part = "";                            // from the template

    protected override void OnStarted()
    {
        if (Node.Get<DrawnObject>() is { MatchState: not MatchStateID.Icon }) CampSeason.In(Game.Instance.Alive()?.CurrentLevel?.Data)?.Part(Part).Alive()?.Create(Node);
    }
}
