namespace Nimbrook;

// Addresses of its panels, and its keys of the store.
public static partial class Consts
{
    public const string UIPanel_FreeRewards_WelcomeBack = "Prefabs/Vexa/PremiumShop/UIPanel_FreeRewards_WelcomeBack";

    public const string ReturnReward_StartTime = "RR_ST", ReturnReward_Popup = "RR_P", ReturnReward_Reward_ = "RR_R_";
}
