namespace Nimbrook;

// Sold for coins at home; elsewhere it is only taken away.
public partial class DrawnObject
{
    const int FirstDearTier = 4;                        // 27 things of the first one

    /// <summary>In coins. Below 1 it is thrown away. A bubble is worth what is inside.</summary>
    public int SellValue
    {
        get
        {
            if (!Game.InAHomeArea) return 0;

            return HasCategory(CategoryID.LootOrbs) && HasCustomLoot ? CustomLootBundle.GetSellValueOfLoot() : Definition?.GetSellValue(Game.InAnEventArea) ?? 0;
        }
    }

    /// <summary>Asks first where something dear would be lost, and keeps what the camp cannot do without.</summary>
    public void TrySell(bool disableConfirm = false, bool ignoreSellable = false)
    {
        if (!IsInASellableState(ignoreSellable) || IsStillNeeded()) return;

        if (IsDear && !disableConfirm) AskBeforeSelling();
        else Event_TrySellConfirmed();
    }

    /// <summary>It leaves the board and is paid for in the same step.</summary>
    public void Event_TrySellConfirmed()
    {
        int value = SellValue;
        var place = DrawnObjectPosition;
        if (!TrySetToSetToDying(DeathReasonID.Sold)) return;

        Currencies.CreditOrPutBack(CurrencyID.Emblems, value, place);
        Deselect();
        if (Game.InAwayLevel && GetPrefabName is { } kind && kind == CurrentLevel!.Data!.LevelCompletion_PrefabName) GoalManager.Instance.CheckForLevelCompletion(GetDefObject(kind), -1);
        Game.Instance.SaveLevelOrCamp(SecondsUntilSaved, force: false);

        AudioPlayer.PlaySound(value > 0 ? "BuyItem" : "BuildRemove");
        AudioPlayer.PlaySound(value > 0 ? "SFX_SellKaching" : "SFX_ItemTrashed");
        Globals.CreateFromPrefabAt(PrefabDB.kPrefabName_Particles_SellOrTrash, place).Forget();
        if (value > 0) UIPanel_MainPanel.ShowGain(CurrencyID.Emblems, value, this);
    }

    /// <summary>By its kind, because much has been merged into it or, in a level, because the win may grow from it.</summary>
    bool IsDear => Definition!.ConfirmSell || Definition is { HasChain: true, ChainPosition: >= FirstDearTier } || Game.InAwayLevel && GrowsInto(CurrentLevel!.Data!.LevelCompletion_PrefabName);

    bool GrowsInto(string goal)
    {
        var kind = Definition;
        for (int step = 0; kind != null && step < DiscoveryChain.k_MAX_CHAIN_PLANNED_FOR; step++)
        {
            if (kind.PrefabName == goal) return true;
            MatchObjectDefinition.TryGetValue(kind.MatchRecipe?.m_defaultOutput.m_outputPrefabName, out kind);
        }
        return false;
    }

    /// <summary>The green button keeps it. Somebody with a name is called by it.</summary>
    void AskBeforeSelling()
    {
        string what = SellValue > 0 ? "Sell" : "Trash", name = this is Monster { FirstName: not "" } friend ? friend.FirstName : "";
        string asked = name != "" && SellValue > 0 ? "SellFriend" : what + "Confirm";
        string Say(string key) => LanguageManager.GetText("Script/" + key).With(name != "" ? name : Definition!.Name).Replace("{AMOUNT}", SellValue.ToString("n0"));
        UIManager.Show(ModalGeneric2ButtonDefinition.Presets.Simple2Button(
            Say($"Dialog_{asked}_Title"), Say($"Dialog_{asked}_Body"), Say(name != "" ? "Button_Stays" : "Button_Keep"), Say("Button_" + what),
            greenButtonCallback: null, redButtonCallback: () => { if (!IsDestroyed) Event_TrySellConfirmed(); }, focalObject: Definition));
    }

    /// <summary>The last of a kind that has to stay, also when it lies in a bubble. Says so.</summary>
    bool IsStillNeeded()
    {
        bool isLast = IsLastOf(Definition!.PreventSellIfLastInThisCategory, countedHere: 1);
        if (!isLast && !(HasCategory(CategoryID.LootOrbs) && HasCustomLoot && CustomLootBundle.GetAllListPrefabNames().Exists(HoldsLast))) return false;

        UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(LanguageManager.GetText("Script/DialogCannotSellLast_Title").With(Definition.Name),
            LanguageManager.GetText(isLast ? "Script/DialogCannotSellLast_Body" : "Script/DialogCannotSellLast_LootOrb")));
        return true;

        static bool HoldsLast(string name) => MatchObjectDefinition.TryGetValue(name, out var kind) && IsLastOf(kind.PreventSellIfLastInThisCategory, countedHere: 0);
        static bool IsLastOf(CategoryID category, int countedHere) =>
            category != CategoryID.NONE && CategoryObjects.TryGetValue(category, out var all) && all.Count(static one => one is { Dead: false, InFog: false }) == countedHere;
    }
}
