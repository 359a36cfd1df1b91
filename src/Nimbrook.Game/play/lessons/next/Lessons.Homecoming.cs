namespace Nimbrook;

// What a return home brings on the first day: one new thing each time, and somebody who is glad.
public static partial class Lessons
{
    const int ReturnWithShop = 2;
    public const int ReturnWithPost = 3, ReturnWithChest = 4, ReturnWithGifts = 5, NextMorning = int.MaxValue;

    /// <summary>They tell of something that has just come, and none of them is urgent: one for each return, and after any other lesson they wait for the next.</summary>
    static readonly HashSet<TutorStep> news =
    [
        TutorStep.Tip_Discovery, TutorStep.Tip_HomeLevelGoal, TutorStep.Tip_DailyTask, TutorStep.Tip_FreeReward, TutorStep.Tip_SevenDayTask, TutorStep.Tip_BattlePass, TutorStep.Tip_NewPlayerRank,
        TutorStep.Tip_Broom, TutorStep.Tip_PaidLand, TutorStep.Tip_Event_Festival, TutorStep.Tip_Forest, TutorStep.Tip_Friend, TutorStep.Tip_BabyHome,
    ];

    const int WhoRunUp = 3, DaysOfDiscovery = 3, HoursOfNight = 6, FirstHourOfMorning = 4;
    const float SecondsUntilGreeting = 2.4f, SecondsBetweenGreetings = 0.7f, SecondsOfName = 5;
    const string GreetedKey = "Home_Greeted";               // the day of the last good morning

    static readonly string[] mornings = ["Home/Morning", "Shout/Hi_8", "Shout/Hi_2", "Shout/Hi_4"];      // by turns

    /// <summary>So many islets were won, or a night has passed for what waits for the morning. After some days everything is there.</summary>
    public static bool HasComeHome(int times) =>
        LevelDataManager.GetNumLevelsWon() >= times || LocalDB.GetLoginDayCount() > DaysOfDiscovery || times is ReturnWithChest or NextMorning && HasSlept;

    /// <summary>Whoever plays over midnight is still in his first evening.</summary>
    static bool HasSlept => LocalDB.GetLoginDayCount() > 1 && TimeC.Cn.Now - LocalDB.GetFirstLoginTime() > TimeSpan.FromHours(HoursOfNight);

    /// <summary>Those who are awake hop and call out. In the morning the first one tells what they did in the night.</summary>
    static void GreetAtHome()
    {
        if (!Game.InHomeCampArea || !LevelDataManager.Level1EverCompleted) return;

        int today = LocalDB.GetLoginDayCount();
        bool isMorning = today > 1 && LocalSaveManager.GetInt(GreetedKey, 1) != today && Time.Utc.ToLocalTime().Hour is >= FirstHourOfMorning and < 12;
        if (isMorning) LocalSaveManager.SetInt(GreetedKey, today);
        Globals.Instance.WaitThenDo(SecondsUntilGreeting, () =>
        {
            var middle = Globals.Vec2(CameraManager.ScreenCenterWorldCoords);
            foreach (var (number, one) in Monster.ActiveMonsters.OrderBy(one => Vector2.DistanceSquared(one.Position2D, middle)).Take(WhoRunUp).ToArray().Index())
                Globals.Instance.WaitThenDo(number * SecondsBetweenGreetings, () => { if (one) Greet(one, number == 0 ? isMorning ? mornings[today % mornings.Length] : "Home/Back" : ""); }, abortIfSceneChanges: true);
        }, abortIfSceneChanges: true);
    }

    static void Greet(Monster one, string words)
    {
        ObjectAnim.PlaySpawnedSomething(one);
        if (words == "") return;

        one.SetLabel(one.FirstName);
        Globals.Instance.WaitThenDo(SecondsOfName, () => { if (one && !one.Selected) one.SetLabel(""); }, abortIfSceneChanges: true);
        Shouts.Shout(LanguageManager.GetText(words), ShoutPrefabID.FloatingTextPro_ShoutYelloPurple, one);
    }
}
