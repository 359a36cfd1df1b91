/*
 * Holds fixed limits and ties player teams to the official app id.
 */
namespace Nimbrook;

public static partial class GameCfgC
{
    public const int WonderRechargeLimit = 1, LootLimitCount = 500;
    public static bool HasPlayerTeam() => GetAppId() == AppId.Official;
}
