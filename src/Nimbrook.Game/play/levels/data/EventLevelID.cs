namespace Nimbrook;

/// <summary>Their names are parts of keys and of level names.</summary>
public enum EventLevelID
{
    Undefine = -1, NONE, Halloween, Christmas, Baking, Diy, Sakura, Lover, GlamourQueen, EasterDay, ClassicalConcert, Carnival, SummerBeach, Pharaoh,
    Undead, Tropic, Thanksgiving, PolarKingdom, Atlantis, HangingGarden, Arena, Aladdin, Avalon, Newyear, Patrick, Tulip, Midsummer, Alice, Birthday,
    SchoolDays, WizardOZ, Oktoberfest, Beauty, DuanWu, QiXi, ZhongQiu, MAXEVENTLEVELID = 999,
}

public enum FestivalLevelID
{
    Undefine = -1, NONE, Halloween, Christmas, Lover, EasterDay, Thanksgiving, Newyear, Patrick, Tulip, Midsummer, Birthday, SchoolDays, Oktoberfest, QiXi,
    ZhongQiu, MAXFESTIVALLEVELID = 999,
}
