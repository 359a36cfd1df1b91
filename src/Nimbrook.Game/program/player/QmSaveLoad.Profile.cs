/*
 * Registers the player's profile record under one key and saves and loads it by that same key, so
 * the three must share the constant.
 */
namespace Nimbrook;

public static partial class QmSaveLoad
{
    public const string UserModalPlayer = "UserModalPlayer";

    static readonly SavedRecord profile = Add(new(UserModalPlayer, SaveData_UserModalPlayer.GetSaveDataObject, GoesWithGame: false));

    public static void SaveUserModalPlayer(SaveData_UserModalPlayer data) => Save(UserModalPlayer, data, fullCondition: false);
    public static SaveData_UserModalPlayer? LoadUserModalPlayer() => Load<SaveData_UserModalPlayer>(UserModalPlayer);
}
