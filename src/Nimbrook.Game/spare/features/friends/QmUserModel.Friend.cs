namespace Nimbrook;

public partial class QmUserModel
{
    /// <summary>Whether he is in a list, and in the one in which the player hides and blocks.</summary>
    public virtual bool ShouldAppear(bool editMode) => true;

    public partial class Player
    {
        public bool IsCreated => Tag != "";
    }
}
