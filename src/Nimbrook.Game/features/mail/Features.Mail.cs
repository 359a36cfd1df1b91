namespace Nimbrook;

public static partial class Features
{
    static Feature Mail() => new()
    {
        ReadMarks = LocalDB.LoadLocalMailData,
        Records = [new("letters", static () => { MailC.Instance.ClearMailWhenReload(); LocalDB.LoadLocalMailData(); })],
        Buttons =
        [
            new("mailBtn")
            {
                Icon = "icon_mail",
                Tapped = UIPanelMail.Open,
                Shows = static place => place.IsAHomeArea && Lessons.HasComeHome(Lessons.ReturnWithPost),
                News = static () => MailC.Instance.News,
                Take = static () => GoodsShipManager.Instance.LetHop(MailC.Instance.ReceiveAll).Forget(),
            },
            new("mailBtnOfShore", HudRow.More)
            {
                Shelf = Shelf.Camp,
                Order = 5,
                Icon = "icon_mail",
                Tapped = UIPanelMail.Open,
                Shows = static place => place.IsDemonIsland,
                News = static () => MailC.Instance.News,
                TitleNow = static () => "Hud/Post",
                Task = static () => LanguageManager.GetText(MailC.Instance.News == 0 ? "Mail/None" : "Mail/Choose"),
            },
        ],
        Post = MailC.Deliver,
        PointsAreVoid = MailC.Instance.CheckEventRankDeniedFromOuterSpace,
        Resumed = static () => MailC.Instance.RequestMailData(),
        PlaceReady = static () =>
        {
            LocalDB.LoadLocalMailData();
            MailC.Instance.RequestMailData(static () => RedeemCodeC.Instance.GoOn().Forget());
        },
        Tools =
        [
            new("the post", UIPanelMail.Open),
            new("a letter", static () => Letter.Send(GoodsData.GetGoodsData("Dreamflower_3,2;gems,5"), CnConst.Mail.BpMailBody, 14)),
            new("a code", UIPanelRedeemCode.Open),
        ],
        Gallery =
        [
            new("UIPanel_Mail", static () =>
            {
                Letter.Send(GoodsData.GetGoodsData("Dreamflower_3,2;gems,5;Home_Chest_2,1"), CnConst.Mail.BpMailBody, 14);
                UIPanelMail.Open();
            }),
        ],
    };
}
