namespace Nimbrook;

/// <summary>For developers: makes the camp of somebody who has played for weeks, to try what comes late.</summary>
static class GrownCamp
{
    const int Wins = 6, Treasure = 1000, Days = 9;

    static readonly string[] folk = ["Dragon_Life_4_Root", "Dragon_River_4_Root", "Dragon_Wood_3_Root", "Dragon_Zephyr_3_Root", "Dragon_Grass_2_Root"];

    /// <summary>Whoever has had them all.</summary>
    public static void SkipLessons()
    {
        foreach (var step in Enum.GetValues<TutorStep>())
            if (!UI_TutorManager.IsOfIsland(step)) UI_TutorManager.Instance.UpdateTutorState(step, false);
        UI_TutorManager.Instance.EndCurrentTutor();
        TomeTip.ForceComplete();
    }

    /// <summary>Strong folk, the land that their light opens, some islets won, and a full purse.</summary>
    public static async Task Grow()
    {
        if (!Game.InHomeCampArea) return;

        SkipLessons();
        NewTutorTaskSystem.Instance.FinishAllNewTutorTask();
        LocalDB.SetLoginDayCount(Math.Max(Days, LocalDB.GetLoginDayCount()));
        foreach (var level in LevelDataManager.LevelIndexInfoDict.Values.Take(Wins).Select(static places => LevelDataManager.LevelData[places[0]]!))
        {
            level.TimesWon = Math.Max(1, level.TimesWon);
            QmSaveLoad.SaveLevelStats(level.GetSaveDataObject(), level.LevelID);
        }
        foreach (var currency in (CurrencyID[])[CurrencyID.Emblems, CurrencyID.Stone, CurrencyID.Premium]) Currencies.SetCurrencyAmount(currency, Treasure, true);
        foreach (string name in folk) await DrawnObject.CreateInFreeCell(name);
        foreach (var mist in Board.Instance.m_fogMap!.FogAreas.Values.ToArray())
            if (mist is { IsInChain: true, HasEnough: true }) mist.Unfog();
    }
}
