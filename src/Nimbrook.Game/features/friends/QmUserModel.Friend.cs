namespace Nimbrook;

// The cards of others, and what the player's own says of his invitations.
public partial class QmUserModel
{
    public string Id = "", Tag = "", Name = "", HalvixId = "", BestLevelId = "";
    public int DragonPower, DragonsDiscovered, Score, StarCount;
    public bool Disabled;

    public override string ToString() => $"Id: {Id}, Tag: {Tag}, Name: {Name}";

    /// <summary>Somebody whom the player knows.</summary>
    public sealed class Friend : QmUserModel
    {
        const int OnlyToLookAt = 1;

        public bool IsHidden, IsBlocked;
        public int ProfileType, Status;
        public string Source = "";

        public Friend() { }

        public Friend(QmUserModel user)
        {
            (Id, Tag, Name, CampName, HalvixId, ProfilePicUrl) = (user.Id, user.Tag, user.Name, user.CampName, user.HalvixId, user.ProfilePicUrl);
            (DragonPower, DragonsDiscovered, Score, StarCount, BestLevelId, Disabled) = (user.DragonPower, user.DragonsDiscovered, user.Score, user.StarCount, user.BestLevelId, user.Disabled);
        }

        public override bool ShouldAppear(bool editMode) =>
            !Disabled && (editMode ? ProfileType != OnlyToLookAt && !(IsBlocked && NimbrookAppConfig.FRIEND_REPORTING_ENABLED) : !IsHidden && !IsBlocked);
    }

    /// <summary>The player himself.</summary>
    public sealed partial class Player : QmUserModel
    {
        public int RewardsClaimed, InvitesSent;
        public long InviteResetTimestamp, GiftResetTimestamp;
        public readonly List<string> GiftRecipients = [];

        public int GiftsSent => GiftRecipients.Count;

        public override bool ShouldAppear(bool editMode) => !editMode;
    }
}
