namespace Nimbrook;

public static partial class Features
{
    static Feature Friends() => new()
    {
        Answers =
        {
            ["social_"] = new() { Whole = static _ => NotBuilt.Yet("friends") },
            [CloudFuncC.FuncName.User_CheckInviteReward] = new() { Data = static _ => NotBuilt.Yet("rewards for invitations") },
        },
    };
}
