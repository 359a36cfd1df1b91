namespace Nimbrook;

// The bin: at home it pays for what can be sold. Nobody with a name is thrown away: he may leave with Odda, and what she gives for him stands in the question.
public sealed partial class Component_ObjectInfoBar
{
    void ShowBin(MatchObjectDefinition kind)
    {
        int value = m_activeInfoObject!.SellValue;
        bool isFriend = value > 0 && m_activeInfoObject is Monster { FirstName: not "" }, canGo = CanBeTakenAway(kind);
        (SellBtn.IsOn, leave.IsOn) = (canGo && !isFriend, canGo && isFriend);
        price.IsOn = value > 0 && !kind.DisableDelete && !isFriend;
        Button_Sell_Amount.Text = value.ToString("n0");
    }

    static bool CanBeTakenAway(MatchObjectDefinition kind) =>
        !kind.DisableDelete && (kind.GetIsSellable(Game.InAnEventArea) || Game.InAnEventArea && !kind.HasCategory(CategoryID.Eggs) && !kind.HasCategory(CategoryID.Dragons));

    public void TrashSellButtonClicked()
    {
        if (MasterObjectMover.IsDraggingObject) return;             // another finger holds it

        if (m_activeInfoObject.Alive() is { Definition: { } kind } thing && CanBeTakenAway(kind) && thing.IsInASellableState(Game.InAnEventArea)) thing.TrySell(ignoreSellable: Game.InAnEventArea);
        else AudioPlayer.PlaySound("SelectFault");
    }
}
