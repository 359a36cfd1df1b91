namespace Nimbrook;

// What a site still needs: pieces for a castle, then a craftsman.
public sealed partial class BuildObject
{
    const float IconHeight = 0.45f, HeightOfNeeds = 0.8f;

    Component_CastleNeeds? needs;

    protected override Vector3 PlaceOfPieces => needs.Alive()?.PlaceOf(CurentSourceCount - 1) ?? base.PlaceOfPieces;

    public override float HeightOfSign => IsCollectComplete ? 0 : HeightOfNeeds;

    protected override void ShowSigns(bool isResting)
    {
        bool isCollecting = !IsCollectComplete || flying > 0;
        if (isCollecting && !needs) needs = Component_CastleNeeds.Over(this);
        else if (!isCollecting && needs) needs!.Leave();

        ShowDelayIcon(isResting && IsCanBuild && WorkEnd is null, IconHeight * Definition!.HeightInTiles);
    }

    void HideSigns() => needs.Alive()?.Leave();
}
