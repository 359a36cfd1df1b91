namespace Nimbrook;

public sealed partial class WindLoot
{
    partial void BringMore() => VideoBalloonRewardSystem.Instance.TryLaunch(GetSpeed());
}
