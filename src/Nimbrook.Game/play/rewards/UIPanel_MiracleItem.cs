/*
 * Shows a wonder with its name, description and picture, above all what it gives in two groups of
 * icons. InitFromAfferentData fills the panel from a MiracleItemData. It calls GetObjectLootInfo
 * twice, once for certain and once for uncertain loot, and passes each result to Fill, whose
 * answer switches the group on or off.
 */
namespace Nimbrook;

public sealed class MiracleItemData(MatchObjectDefinition wonder) : PopupUIBaseData
{
    public MatchObjectDefinition Wonder { get; } = wonder;
}

/// <summary>A wonder, and what it gives.</summary>
public sealed class UIPanel_MiracleItem : PopupUIBase
{
    /// <summary>
    /// The limit itself is not certain: 0.995 counts as sure, 0.99 as a mere chance.
    /// </summary>
    const float AsGoodAsCertain = 0.99f;

    // filled by the template
    public Label WonderTitle = null!, WonderDesc = null!, _label_howToGet = null!;
    public Component_Vexa_DrawnObjectIcon WonderIcon = null!;
    public Node TapGetObj = null!, ChanceGetObj = null!;
    public List<UICommonIconItem> TapList = [], ChanceList = [];

    public override void InitPanel()
    {
        InitByDefaultFormat();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Slow, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        ListenToMask();
        IsInit = true;
    }

    public override void InitFromAfferentData(PopupUIBaseData data)
    {
        // Only a MiracleItemData will do here; the cast throws for another kind of data.
        var wonder = ((MiracleItemData)data).Wonder;
        WonderTitle.Text = wonder.Name;
        WonderDesc.Text = wonder.DescriptionShort_Base;
        _label_howToGet.Text = LanguageManager.GetText(wonder.HasCategory(CategoryID.EventWonder) ? "UI/MiracleItem/Tips_Event" : "UI/MiracleItem/Tips");
        WonderIcon.Show(wonder.PrefabName);
        TapGetObj.IsOn = Fill(TapList, GetObjectLootInfo(wonder, Only100: true));
        ChanceGetObj.IsOn = Fill(ChanceList, GetObjectLootInfo(wonder, Only100: false));
    }

    /// <summary>
    /// Reuses the icons of the template and makes none. With three icons and two names the third
    /// icon is switched off; with five names only the first three are shown. True when there is at
    /// least one name.
    /// </summary>
    static bool Fill(List<UICommonIconItem> items, List<string> names)
    {
        for (int i = 0; i < items.Count; i++)
        {
            items[i].Node.IsOn = i < names.Count;
            if (i < names.Count) items[i].InitIconAsync(names[i], 0);
        }
        return names.Count > 0;
    }

    /// <summary>What a tap, a harvest or the thing by itself always gives, or else what it may give. Each kind once.</summary>
    public static List<string> GetObjectLootInfo(MatchObjectDefinition def, bool Only100)
    {
        // Bonus items carry no chance in this list and are entered with 1, which puts them among
        // the certain ones. Tables that the definition lacks are skipped.
        var outcomes = new List<(string Prefab, float Chance)>();
        foreach (var item in def.TapBehavior?.BonusLootList?.Items ?? []) outcomes.Add((item.ItemID, 1));
        foreach (var table in new[] { def.TapBehavior?.CreateOnTap, def.TapBehavior?.BonusLoot, def.TapBehavior?.BonusLoot_2, def.HarvestLoot })
            if (table != null) outcomes.AddRange(table.Outcomes());
        // The comparison with the limit comes first, and its result is then compared with Only100.
        // Distinct works within one call, so a kind with both a sure and an unsure outcome appears
        // in both groups.
        return [.. outcomes.Where(outcome => outcome.Chance > AsGoodAsCertain == Only100).Select(static outcome => outcome.Prefab).Distinct()];
    }
}
