namespace Nimbrook;

/// <summary>What is celebrated stays for a moment, however fast somebody taps.</summary>
public abstract class Celebration : PopupUIBase
{
    const float SecondsUntilSound = 0.3f, SecondsUntilFireworks = 1;
    const float SecondsToLand = 0.5f, FallsFrom = 1.6f;

    // filled by the template
    public UICommonIconItem CommonIconItem = null!;
    public Node Ok = null!;

    bool allowClose;

    protected abstract string Sound { get; }

    public override void InitPanel() => InitAsPopup();

    public override void OnShowBegin()
    {
        var thing = CommonIconItem.Node;
        var size = thing.Scale;
        thing.Scale = size * FallsFrom;
        Tween.Scale(thing, size, SecondsToLand).With(Ease.OutBounce);
        DelayInvoke.DelayDo(() => AudioPlayer.PlaySound(Sound), SecondsUntilSound);
        DelayInvoke.DelayDo(() =>
        {
            if (!this) return;

            allowClose = Ok.IsOn = true;
            GameActionManager.Run(Ok, "grow");
            AudioPlayer.PlaySound("FireWork");
        }, SecondsUntilFireworks);
    }

    public void Event_OnClose() => ClickCloseBtnEvent();

    public override void ClickCloseBtnEvent()
    {
        if (!allowClose) return;

        AudioPlayer.StopSound("FireWork");
        base.ClickCloseBtnEvent();
    }
}

/// <summary>For moments that have no panel of their own: one thing, its title and a sentence.</summary>
public sealed class UIPanel_Celebration : Celebration
{
    sealed class Data(string thing, string title, string says) : PopupUIBaseData
    {
        public readonly string Thing = thing, Title = title, Says = says;
    }

    const float HeightOfPicture = 520;

    // filled by the template
    public Label Title = null!, Says = null!;
    public Image Picture = null!;                       // of what is no thing on the board

    protected override string Sound => "CastleUpgrade";

    /// <summary>As soon as nothing else is open. The thing may also be a picture; title and sentence are keys.</summary>
    public static void Open(string thing, string title, string says) =>
        UIManager.Instance.Alive()?.TryShowTipActionWithoutUI(false, () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_Celebration, UILayer.Popup, afferentData: new Data(thing, title, says)));

    public override void InitFromAfferentData(PopupUIBaseData data)
    {
        var news = (Data)data;
        bool isThing = MatchObjectDefinition.ContainsKey(news.Thing);
        if (isThing) CommonIconItem.InitIconAsync(news.Thing, 0);
        else if (Assets.Get<Picture>(news.Thing) is { } picture) (Picture.Picture, Picture.Size) = (picture, picture.Size * (HeightOfPicture / picture.Size.Y));
        Picture.Node.IsOn = !isThing;
        (Title.Term, Says.Term) = (news.Title, news.Says);
    }
}
