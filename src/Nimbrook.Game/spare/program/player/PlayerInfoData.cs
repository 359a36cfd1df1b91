/*
 * Gives Game a shorthand to PlayerInfoData.Instance, looked up on each access.
 */
namespace Nimbrook;

public sealed partial class Game
{
    public PlayerInfoData PlayerInfo => PlayerInfoData.Instance;
}
