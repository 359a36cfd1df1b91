namespace Nimbrook;

/// <summary>Work on the Far Shore: a craftsman takes it, it is paid for, and it has an end. All of that at once, or nothing.</summary>
public static class IslandJob
{
    /// <summary>Whoever has too little is shown where there is more, and who finds nobody free sees who is ready first.</summary>
    /// <param name="begin">Keeps the end, and shows nothing.</param>
    public static bool TryStart(DrawnObject at, PrefabItem? price, int seconds, Action begin)
    {
        if (price is { num: > 0 } && !price.IsCharge())
        {
            LeadToVigour();
            return false;
        }
        return Trade.Buy(price?.Currency ?? CurrencyID.IslandEnergy, price?.num ?? 0, [], RewardFromType.DemonIsland, mark: () =>
        {
            if (Worker.PopWorkerToDo(at, TimeC.Cn.GetEpochTimestampFromNow() + seconds, moveCamera: true) == null) return false;

            begin();
            return true;
        }) == TradeResult.Done;
    }

    static void LeadToVigour()
    {
        UIManager.ShowUIFloatingText(LanguageManager.GetText("Shore/TooLittleVigour"));
        var lessons = UI_TutorManager.Instance;
        if (lessons.IsTutoring()) return;

        if (!lessons.GetTutorState(TutorStep.Tip_DemonIsland_EnergyShop))
        {
            UIPanel_EnergyShop.Open();
            return;
        }
        lessons.RunTutorWithTutorStep(TutorStep.Tip_DemonIsland_EnergyShop);
        lessons.UpdateTutorState(TutorStep.Tip_DemonIsland_EnergyShop, pending: false);
        lessons.UpdateTutorState(TutorStep.Tip_DemonIsland_EnergyBuy, pending: false);
    }
}
