namespace Nimbrook;

/// <summary>A letter in the list.</summary>
public sealed class UIMailTab : Component
{
    public UI_MailFace face = null!;
    public Label senderTxt = null!, titleTxt = null!, endTimeTxt = null!;
    public Component_Vexa_DrawnObjectIcon gift = null!;
    public Node unReadObj = null!, readObj = null!;

    public MailData mailData { get; private set; } = null!;

    Toggle Toggle => Node.Get<Toggle>()!;

    public void InitData(MailData data, Action<MailData> selected)
    {
        (mailData, Node.IsOn) = (data, true);
        Toggle.Changed = isOn => { if (isOn) selected(data); };
        var sender = MailSender.Of(data);
        face.Show(sender.Face);
        (senderTxt.Text, titleTxt.Text) = (sender.Name, data.Title);
        if (data.HasRewardReceive) gift.Show(data.goodsList![0].IconName);
        Refresh();
    }

    public void Select()
    {
        Toggle.Value = true;
        Toggle.Changed!(true);
    }

    public void Refresh()
    {
        unReadObj.IsOn = !mailData.hasRead;
        readObj.IsOn = mailData.hasRead;
        endTimeTxt.Node.Parent!.IsOn = mailData.Left != null;
        if (mailData.Left is { } left) endTimeTxt.Text = UIGlobal.GetFormatTime(left);
        gift.Node.IsOn = mailData.HasRewardReceive && !mailData.hasRead;
    }
}
