/*
 * One entry of the catalogue, tied to an OwnChoice that it shares with the places where picked
 * things stand. A tap changes that choice and sends a message, and the panel that holds the
 * entries then has each one check its mark again.
 */
namespace Nimbrook;

/// <summary>A thing in the catalogue. A tap picks it, another gives it back.</summary>
public sealed class UIOptionalSelectItem : Component
{
    // from the template
    public UICommonIconItem iconItem = null!;
    public Label gems = null!;
    public Node selectedStateObj = null!;

    CellBillingData cellBillingData = null!;
    OwnChoice choice = null!;

    public void InitData(CellBillingData billingData, OwnChoice choice)
    {
        (cellBillingData, this.choice, Node.IsOn) = (billingData, choice, true);
        iconItem.InitIconAsync(billingData.goodsName, 0);
        gems.Text = $"+{billingData.extraPremium}";
        CheckSelectedState();
    }

    public void CheckSelectedState() => selectedStateObj.IsOn = choice.PlaceOf(cellBillingData) >= 0;

    public void OnSelectItem()
    {
        // A place of 0 or more means the thing is picked already; it then asks for minus the whole
        // count, so -3 for three.
        if (choice.PlaceOf(cellBillingData) is >= 0 and var place) choice.Change(place, -choice[place].Count);
        else choice.Pick(cellBillingData);
        MsgFacade.SendMsg(MsgType.UpdateOptionalSelectItemState);
    }
}
