namespace Nimbrook;

/// <summary>Something that Odda may ask for: a row of the sheet "DailyQuests".</summary>
public sealed class DailyQuestData(ExcelRow row)
{
    public readonly string questId = row.Cell("Quest ID").String, requestedItemId = row.Cell("Requested Item ID").String;
    public readonly RangeI levelRange = row.Cell("Level Range").RangeI ?? new(0, int.MaxValue);        // levels won
    public readonly int weight = row.Cell("Weight").Int32;
    public readonly RangeI requestItemCount = row.Cell("Requested Amount Range").RangeI ?? new(1, 1);

    // Drawn and shown, but never given: what a trade brings is a row of the pass.
    public readonly string rewardLootID = row.Cell("Reward 1 ID").String, bonusLootID = row.Cell("Bonus Reward ID").String;
    public readonly int rewardItemCount = row.Cell("Reward 1 Amount").Int32, bonusItemCount = row.Cell("Bonus Reward Amount").Int32;
    public readonly float bonusChance = row.Cell("Bonus Chance").Float;                                // a share of 1
}
