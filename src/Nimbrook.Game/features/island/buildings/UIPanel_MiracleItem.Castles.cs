namespace Nimbrook;

public sealed partial class UIPanel_MiracleItem
{
    /// <summary>With all its stars.</summary>
    static partial void AddOfCastle(Dictionary<string, float> gifts, MatchObjectDefinition castle)
    {
        if (CastleObject.MadeAt(castle, CastleObject.MostStars) is not { } row) return;

        foreach (string egg in new[] { row.GetEgg1PrefabName(castle), row.GetEgg2PrefabName(castle) }.OfType<string>()) gifts[egg] = 1;
        foreach (var piece in row.PieceWeights.Elements) gifts[piece.Element] = piece.Weight / row.PieceWeights.GetSumOfWeights();
    }
}
