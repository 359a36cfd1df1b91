/*
 * Shows one place of an OwnChoice and changes its count step by step while plus or minus is down.
 * A press goes through Hold to Change, which alters the shared choice and sends a message;
 * UIOwnChoice answers it by calling SetInfo again, which redraws this place. SetInfo must have run
 * before the first press, since Change reads the choice and place it stores.
 */
namespace Nimbrook;

/// <summary>A place of a pack that the player fills. Held down, plus and minus go on by themselves.</summary>
public sealed class UIOptionalBuyItem : Component
{
    const float SecondsUntilNext = 0.15f;

    // from the template
    public UICommonIconItem iconItem = null!;
    public Node chooseItemBtn = null!, plus = null!, minus = null!;

    OwnChoice choice = null!;
    int place, held;                                            // 1 or -1 while a button is down
    float persistCtrlDataTimer;
    CellBillingData? shown;

    protected override void OnCreated()
    {
        plus.On().Pressed = (_, isDown) => Hold(isDown ? 1 : 0);
        minus.On().Pressed = (_, isDown) => Hold(isDown ? -1 : 0);
    }

    public void SetInfo(OwnChoice choice, int place)
    {
        (this.choice, this.place) = (choice, place);
        var (data, count) = choice[place];
        (chooseItemBtn.IsOn, iconItem.Node.IsOn, plus.IsOn, minus.IsOn) = (data == null, data != null, data != null, data != null);
        // The icon is loaded only when another thing takes the place; a mere change of count
        // updates the label alone.
        if (data != null && data != shown) iconItem.InitIconAsync(data.goodsName, count);
        if (data != null) iconItem.UpdateCountLabel(count);
        shown = data;
    }

    void Hold(int by)
    {
        (held, persistCtrlDataTimer) = (by, -SecondsUntilNext);         // a quick tap counts once
        if (by != 0) Change();
    }

    protected override void OnFrame()
    {
        // The timer starts at -0.15, so the first repeat comes about 0.3 seconds after the press
        // and later ones about 0.15 apart.
        if (held == 0 || (persistCtrlDataTimer += Time.Delta) < SecondsUntilNext) return;

        persistCtrlDataTimer = 0;
        Change();
    }

    void Change()
    {
        // A refused step or an emptied place ends the repeating, though the button may still be
        // down.
        if (!choice.Change(place, held) || choice[place].Data == null) held = 0;
        MsgFacade.SendMsg(MsgType.UpdateOptionalSelectItemState);
    }

    protected override void OnHidden() => held = 0;
}
