using Nimbrook;

namespace CorvaneGames.Nimbrook.Activity;

/// <summary>One level of the season: its stone in the brook, the free gift before it and the golden one behind it.</summary>
public sealed class UI_BattlePassItem : Component
{
    const float SecondsOfBurst = 1.5f;

    public Component_Vexa_DrawnObjectIcon upIconContainer = null!, downIconContainer = null!;
    public Label up_rewardNum = null!, down_rewardNum = null!, progressLevel = null!;
    public Node up_checkmark = null!, down_checkmark = null!, up_particle = null!, down_particle = null!, upBtn = null!, downBtn = null!, up_BattlePassLocked = null!, nowUnlockingBG = null!, unlockParticle = null!;
    public Image stone = null!;

    UIPanel_BattlePass panel = null!;

    public int Level { get; private set; }

    /// <param name="shownLevel">Where the boat is.</param>
    public void Show(int level, int shownLevel)
    {
        var pass = BattlePassActivity.Instance;
        bool isOther = Level != level, wasLocked = up_BattlePassLocked.IsOn;
        Level = level;
        panel = Node.Above<UIPanel_BattlePass>()!;
        stone.PictureName = level <= shownLevel ? "pass_stone_reached" : "pass_stone";
        progressLevel.Text = $"{level}";
        stone.Node.IsOn = level != shownLevel;
        nowUnlockingBG.IsOn = level == shownLevel + 1;
        ShowGift(pass.GetRewardPay(level)!, pass.StateOf(level, isPaid: true, shownLevel), upIconContainer, up_rewardNum, up_checkmark, upBtn, up_particle);
        ShowGift(pass.GetRewardNormal(level)!, pass.StateOf(level, isPaid: false, shownLevel), downIconContainer, down_rewardNum, down_checkmark, downBtn, down_particle);
        if (level == shownLevel) upBtn.IsOn = false;            // the boat lies before it
        up_BattlePassLocked.IsOn = !pass.m_isPayGoldPass;
        if (isOther) unlockParticle.IsOn = false;
        else if (wasLocked && pass.m_isPayGoldPass) Burst();
    }

    static void ShowGift(RewardItem gift, BattlePassRewardState state, Component_Vexa_DrawnObjectIcon icon, Label count, Node check, Node take, Node shine)
    {
        bool isTaken = state == BattlePassRewardState.AlreadyOpened;
        icon.Show(isTaken ? "" : gift.PrefabName);
        count.Text = isTaken ? "" : gift.IsBuff ? gift.GetNumText() : $"{gift.Num}";
        check.IsOn = isTaken;
        take.IsOn = shine.IsOn = state == BattlePassRewardState.Ready;
    }

    /// <summary>The boat has arrived.</summary>
    public void Unlock(int shownLevel)
    {
        Show(Level, shownLevel);
        Burst();
        AudioPlayer.PlaySound("BpBook_RewardUpgrade");
        downIconContainer.Punch();
        if (BattlePassActivity.Instance.m_isPayGoldPass) upIconContainer.Punch();
    }

    void Burst()
    {
        unlockParticle.IsOn = false;
        unlockParticle.IsOn = true;
        DelayInvoke.DelayDo(() => { if (unlockParticle) unlockParticle.IsOn = false; }, SecondsOfBurst);
    }

    public Vector3 PlaceOf(bool isPaid) => (isPaid ? upIconContainer : downIconContainer).Node.WorldPosition;

    public void ClickUpBtn() => panel.GiftTapped(this, isPaid: true);
    public void ClickDownBtn() => panel.GiftTapped(this, isPaid: false);
}
