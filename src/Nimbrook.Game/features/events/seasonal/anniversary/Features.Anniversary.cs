namespace Nimbrook;

public static partial class Features
{
    static Feature Anniversary() => new()
    {
        Tables = [new("the birthday", Birthday.Load)],
        ReadKind = static (kind, _) => kind.LandsBesideItsLike |= kind.PrefabName == Birthday.TokenPrefabName,
        Buttons =
        [
            new("BirthdayShopBtn", HudRow.Offers)
            {
                Shelf = Shelf.Events, Order = 4, Icon = "star_stick", Tapped = OpenBirthday, Shows = static place => place.IsAHomeArea && Birthday.IsOpen,
                News = static () => Birthday.TaskFinishedButNotReceived ? HudButton.Mark : Birthday.CanRewardInShop ? HudButton.New : 0, Ends = static () => Birthday.EndTime,
            },
            new("BirthdayBuffBtn", HudRow.Offers)                      // until somebody has looked; then only the buff itself shows
            {
                Shelf = Shelf.Today,
                Order = 90,
                Tapped = UIPanel_Birthday_Buff.Show,
                Shows = static place => place.IsAHomeArea && !GameLoginC.TestBilling
                    && CelebrationBuffs.Today != null && (UIPanel_Birthday_Buff.IsNews || CelebrationBuffs.Now == null),
                IconNow = static () => UIPanel_Birthday_Buff.Pictures[(int)(CelebrationBuffs.Today?.BuffType ?? 0)], News = static () => UIPanel_Birthday_Buff.IsNews ? HudButton.New : 0,
                Task = static () => LanguageManager.GetText(CelebrationBuffs.Now == null ? "Birthday/Soon" : "Board/BirthdayBuffBtn/Do"),
                Ends = static () => CelebrationBuffs.Now == null && CelebrationBuffs.Today is { } announced ? announced.BuffStartTime : DateTime.MaxValue,
            },
        ],
        Dress = static () => Birthday.IsOpen ? new("dress_cone", "dress_bow") : null,
        MergeGift = static () => Birthday.CheckAndUpdateAllowSpawnToken() ? Birthday.TokenPrefabName : null,
        NewDay = Birthday.CheckStatus,
        GlowGrown = static () => { if (!Birthday.IsOpen) Birthday.CheckStatus(); },
        Tools =
        [
            new("birthday now", static () => Begin(Birthday.BeginNow, Consts.UIPanel_Birthday_Shop)),
            new("light the birthday's candles", Birthday.LightCandles),
            new("a hundred star sticks", static () => Birthday.Gain(100)),
        ],
        Gallery =
        [
            new(Consts.UIPanel_Birthday_Shop, static () => Begin(Birthday.BeginNow, Consts.UIPanel_Birthday_Shop)),
            new(Consts.UIPanel_Birthday_Buff, static () => Begin(CelebrationBuffs.BeginNow, Consts.UIPanel_Birthday_Buff)),
        ],
    };

    static void OpenBirthday() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_Birthday_Shop, UILayer.Popup);
}
