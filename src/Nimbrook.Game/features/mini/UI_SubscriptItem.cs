namespace Nimbrook;

/// <summary>One kind of notice, and whether the player receives it.</summary>
public sealed class UI_SubscriptItem : Component
{
    // From the template.
    public Label nameText = null!;
    public Node receiveIcon = null!, icons = null!;         // the icons have the names of the kinds

    public SubscriptTemplate thisTemp;
    UIPanel_Subscript panel = null!;

    public void SetInfo(SubscriptTemplate template, bool toggleState, UIPanel_Subscript parent)
    {
        (thisTemp, panel) = (template, parent);
        foreach (var icon in icons.Children) icon.IsOn = icon.Name == $"{template}";
        nameText.Text = MessageSubscriptionC.GetTemplateChineseName(template);
        Show(toggleState);
    }

    public void Show(bool isReceived) => receiveIcon.IsOn = isReceived;

    public void ChangeSubscriptState()
    {
        if (!receiveIcon.IsOn) { panel.Ask([thisTemp]); return; }

        Show(false);
        MessageSubscriptionC.SetSubscriptReceiveState(thisTemp, false);
        MessageSubscriptionC.Instance.DeleteMsg(thisTemp);
        MessageSubscriptionC.Instance.DeleteHourMsg(thisTemp);
        QmAnalyticsHelper.TrackSubscriptState($"{thisTemp}", false);
        panel.ShowRest();
    }
}
