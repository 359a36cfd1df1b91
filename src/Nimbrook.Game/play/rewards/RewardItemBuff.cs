using System.Globalization;

namespace Nimbrook;

/// <summary>A reward that makes the camp livelier until a season ends. Its name is that of a picture.</summary>
public sealed class RewardItemBuff : RewardItem
{
    readonly List<(BuffImproveID Kind, int Value)> configBuffList = [];
    readonly bool isbuffDouble;                             // given in percent

    /// <param name="configBuffStr">Such as "Dragon_Move_Speed,20;Dragon_Energe_Recovery,10". What is no kind with a number is left out.</param>
    public RewardItemBuff(string iconPicName, int showNum, string configBuffStr) : base(iconPicName, showNum, RewardFromType.Default)
    {
        foreach (string entry in configBuffStr.Split(';'))
            if (entry.Split(',') is [var kind, var number] && Enum.TryParse(kind, out BuffImproveID id) && int.TryParse(number, CultureInfo.InvariantCulture, out int value)) configBuffList.Add((id, value));
        isbuffDouble = configBuffList is [var (first, _), ..] && BuffData.GetBuffDataByID(first) is { percentage: true };
    }

    /// <summary>When it ends. Without it, nothing is given.</summary>
    public TimeStamp? EndCutOff { get; set; }

    public (BuffImproveID Kind, int Value) First => configBuffList[0];
    public string BuffText => string.Join(",", configBuffList.Select(static buff => BuffData.GetBuffDataByID(buff.Kind)?.key_name).OfType<string>().Select(static key => LanguageManager.GetText(key)));

    public override bool IsBuff => true;
    public override string GetNumText() => $"+{Num}{(isbuffDouble ? "%" : "")}";

    public override void GetRewardLucky()
    {
        if (EndCutOff is not { Going: true } end) return;

        foreach (var (kind, value) in configBuffList)
            BuffImproveManager.Instance.AddBuff(new(kind, value, BuffTimeTypeID.TimeEnd, (int)end.SecondsLeft, 0, increase: true, BuffImproveInfo.BUFF_SOURCE_BATTLEPASS));
    }
}
