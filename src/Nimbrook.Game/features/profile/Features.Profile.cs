namespace Nimbrook;

public static partial class Features
{
    static Feature Profile() => new()
    {
        Records = [new("the own card", PlayerInfoData.Instance.Forget)],
    };
}
