namespace Nimbrook;

/// <summary>A feature that has no button beside the land: its picture and name, what there is to do or to take, and how long it stays.</summary>
public sealed class UI_ShelfCard : Component
{
    public float room = 130;                            // for a picture of any size; from here on filled by the template
    public Image thing = null!;
    public Label title = null!, words = null!, timeLeft = null!;
    public Node time = null!, take = null!;
    public Node? go, shine, dot;                        // in place of "take"; behind what can be taken; on what is new to see
    public Node? flags;                                 // beside it while nothing else hangs there

    HudButton? button;

    /// <summary>Null: the place stays empty.</summary>
    public void Show(HudButton? shown)
    {
        if (shown != button) shown?.Seen?.Invoke();
        button = shown;
        Node.IsOn = shown != null;
        Refresh();
    }

    public void Refresh()
    {
        if (button == null) return;

        thing.ShowFitted(button.IconNow?.Invoke() ?? button.Icon, room);
        (title.Text, words.Text) = (button.Title, button.ToDo);
        take.IsOn = button.HasGift;
        words.Node.IsOn = go.Alive() != null || !take.IsOn;
        if (go.Alive() is { } way) (way.IsOn, way.Below<Label>(hidden: true)!.Text) = (!take.IsOn, LanguageManager.GetText(button.Way));
        shine.Alive()?.IsOn = take.IsOn;
        dot.Alive()?.IsOn = !take.IsOn && button.News?.Invoke() is < 0 or > 0;

        var ends = button.Ends?.Invoke() ?? DateTime.MaxValue;
        string text = button.Note?.Invoke() is { Length: > 0 } note ? note : ends != DateTime.MaxValue ? UIGlobal.GetFormatTime(ends - TimeC.Server.Now()) : "";
        (time.IsOn, timeLeft.Text) = (text != "", text);
    }

    /// <summary>What can be taken without a look is taken at once. What is over leads nowhere: its card goes in a moment.</summary>
    public void Event_Tapped()
    {
        if (button == null || !UIPanel_MainPanel.IsOnShelf(button)) return;

        if (button is { HasGift: true, Take: { } takeGifts })
        {
            takeGifts();
            Refresh();
            if (!button.HasGift) return;                // the rest of it wants a look
        }
        button.Press();
    }
}
