namespace Nimbrook;

public static partial class Features
{
    static Feature Rankings() => new()
    {
        Answers =
        {
            ["rank_"] = new() { Whole = static _ => NotBuilt.Yet("rankings") },
            ["festivalrank_"] = new() { Whole = static _ => NotBuilt.Yet("rankings of festivals") },
            [CloudFuncC.FuncName.Rank_GetBaseRanks] = new() { Data = static _ => NotBuilt.Yet("the main ranking") },
        },
    };
}
