/*
 * Weighs what goals ask for against what a camp can have by then. CheckWishes gives each goal a
 * number of evenings, mostly from its place in its chain, and CheckWay compares the things these
 * bring with the things the wish takes. CheckSentences runs first and sees that a goal's text is
 * used for one kind of deed only.
 */
namespace Nimbrook.Content;

// Whatever the camp wishes for can be had at its stage.
partial class ContentCheck
{
    const int EveningsAWeek = 7, Evenings = 2, EveningsOfLast = 3, TimesInEvenings = 60, LandInEvenings = 20;

    void CheckWishes()
    {
        CheckSentences();
        // Grouping keeps the order of the sheet, so the rows of a chain have to stand in the order
        // in which they are played.
        foreach (var chain in Tables.Sheet("Goals").Where(static goal => goal["Level ID"] == Camp && goal["Chain"] != "").GroupBy(static goal => goal["Chain"]))
        {
            double land = 0;
            foreach (var (place, wish) in chain.Index())
                switch (wish["Objective Type"])
                {
                    // The first goal of a chain gets 0 + 1 + 2 = 3 evenings, the third gets 5.
                    case "Create": CheckWay(wish, wish["Comes Again"] == "x" ? EveningsOfLast : place + 1 + Evenings); break;       // at most one an evening comes before it; those that come again find nothing left
                    case "HaveHealedLand":
                        // Counts of land are totals, so the step from the goal before is what
                        // matters: after 40, up to 60 passes. The first has nothing before it and
                        // isn't limited.
                        if (land > 0 && wish.Number("Count") > land + LandInEvenings)
                            Report(wish.Place("Count"), $"{wish["Goal ID"]} wants more new land than an evening or two heal: at most {land + LandInEvenings}");
                        land = wish.Number("Count");
                        break;
                    // Stands last so that things and land, which have their own measures, don't
                    // fall under this limit.
                    case var _ when wish.Number("Count") > TimesInEvenings: Report(wish.Place("Count"), $"{wish["Goal ID"]} takes more than an evening or two: at most {TimesInEvenings}"); break;
                }
        }
        foreach (string week in new[] { "7DaysTask", "HalloweenTask", "ThanksgivingTask" })
            foreach (var task in Tables.Sheet(week).Where(static task => task["Objective Type"] != "Login" && task["JumpPosType"] == ""))
                Report(task.Place("JumpPosType"), $"{task["Task Id"]} of {week} leads nowhere: say where it is done, \"Home\" for what is done on the land");
        // With endless evenings any supply is enough, so only a chain that brings nothing is
        // reported.
        foreach (var wish in Tables.Sheet("Goals").Where(static goal => goal["Objective Type"] == "Have")) CheckWay(wish, double.PositiveInfinity);      // houses grow for weeks
        foreach (var task in Tables.Sheet("ChainGoals").Where(static task => task["Objective Type"] == "Create")) CheckWay(task, EveningsOfLast);
        // An empty cell is reported, a written 0 is an answer.
        foreach (var first in Tables.Sheet("Object_Definitions").Where(static thing => thing.Number("Chain Order") == 1 && thing["Discover Tag"] != "" && thing["A Week"] == ""))
            Report(first.Place("A Week"), $"the book asks for all that comes of {first.First}, and the camp never wishes for it: say how many come in a week, or 0 when that is too seldom to wait for");
    }

    /// <summary>A goal says what it counts: a sentence belongs to one kind of deed.</summary>
    void CheckSentences()
    {
        var said = new Dictionary<string, string>();
        foreach (var goal in Tables.Sheet("Goals").Concat(Tables.Sheet("ChainGoals")))
        {
            // Having and creating count as one deed and may share a sentence.
            string deed = goal["Objective Type"] == "Have" ? "Create" : goal["Objective Type"];
            if (goal["Key - Text"].StartsWith("Goals/Text/") && said.TryAdd(goal["Key - Text"], deed) is false && said[goal["Key - Text"]] is var other && other != deed)
                Report(goal.Place("Key - Text"), $"{goal["Goal ID"]} counts {deed}, but {goal["Key - Text"]} tells of {other}");
        }
    }

    /// <summary>What evenings bring has to be enough: three make the next one.</summary>
    void CheckWay(Row wish, double evenings)
    {
        string name = wish["Object Target Prefab Name"];
        // The wish has to name a known thing; the lookup has no answer for others.
        var thing = byName[name];
        // Supply is written at the first thing of the chain. Without such a thing, or without a
        // number there, it is 0.
        double week = objects.Find(first => first["Key - Chain"] == thing["Key - Chain"] && first.Number("Chain Order") == 1)?.Number("A Week") ?? 0;
        // Both sides are counted in first things. Two of order 3 take 2 * 9 = 18; five evenings at
        // 28 a week bring 5 * 28 / 7 = 20, which is enough, while 21 a week bring 15 and are
        // reported.
        double needed = wish.Number("Count") * Math.Pow(3, thing.Number("Chain Order") - 1), there = evenings * week / EveningsAWeek;
        string place = wish.Place("Object Target Prefab Name");
        // Comes before the comparison, because endless evenings times 0 is not a number.
        if (week == 0)
            Report(place, $"{wish["Goal ID"]} wishes for {name}, and nothing brings it into a camp: say under \"A Week\" of its chain's first thing how many come");
        else if (needed > there)
            Report(place, $"{wish["Goal ID"]} wishes for {name} too early: it takes {needed:0} of its chain's first thing, and a camp of that stage has had {there:0}. "
                + "Wish for something easier, or later");
    }
}
