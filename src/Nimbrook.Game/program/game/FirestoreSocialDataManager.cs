namespace Nimbrook;

public sealed partial class FirestoreSocialDataManager
{
    /// <summary>The card of the neighbour whose camp is visited.</summary>
    public static SaveData_PlayerMetaData? VisitUserData;
}
