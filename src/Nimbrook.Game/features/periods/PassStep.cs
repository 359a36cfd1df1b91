namespace Nimbrook;

/// <summary>A step of a pass in two rows, and what the player has taken of it. The id is its place, from 0.</summary>
public abstract class PassStep(int id, string receivedKey, string vipReceivedKey)
{
    public readonly int Id = id;

    public abstract int ScoreToFinish { get; }
    public abstract bool Complete { get; }

    /// <summary>The second row is paid for.</summary>
    public abstract bool HasVip { get; }
    public abstract IReadOnlyList<RewardItemSystem.RewardID> RewardList(bool isVip);

    public bool Receive { get; private set; } = LocalSaveManager.GetInt(receivedKey + id, 0) > 0;
    public bool VipReceive { get; private set; } = LocalSaveManager.GetInt(vipReceivedKey + id, 0) > 0;

    /// <summary>It can be taken now.</summary>
    public bool IsWaiting(bool isVip) => Complete && (isVip ? HasVip && !VipReceive : !Receive);

    /// <summary>Reached and not taken, of both rows if the second is bought.</summary>
    public static List<(PassStep Step, bool IsVip)> WaitingIn(IReadOnlyList<PassStep> steps)
    {
        var waiting = new List<(PassStep, bool)>();
        foreach (var step in steps)
        {
            if (step.IsWaiting(isVip: false)) waiting.Add((step, false));
            if (step.IsWaiting(isVip: true)) waiting.Add((step, true));
        }
        return waiting;
    }

    public static List<RewardItemSystem.RewardID> RewardsWaitingIn(IReadOnlyList<PassStep> steps) => [.. WaitingIn(steps).SelectMany(static one => one.Step.RewardList(one.IsVip))];

    public static int CountWaiting(IReadOnlyList<PassStep> steps)
    {
        int count = 0;
        foreach (var step in steps) count += (step.IsWaiting(isVip: false) ? 1 : 0) + (step.IsWaiting(isVip: true) ? 1 : 0);
        return count;
    }

    /// <summary>Of a pass whose time is over.</summary>
    internal static MissedStep? MissedOf(IHalfWeekPass pass, string panel, GemSpendTo? spentOn, Action reach) => pass.Steps.ElementAtOrDefault(pass.Progress.Level) is not { } step ? null
        : new(panel, pass.Progress.Level, pass.Progress.Fraction, step.RewardList(isVip: false)[0].ToGoods(), pass.isBuyVip ? step.RewardList(isVip: true)[0].ToGoods() : null, spentOn, reach);

    /// <summary>For the next period.</summary>
    internal static void ForgetTaken(IReadOnlyList<PassStep> steps)
    {
        foreach (var step in steps)
        {
            step.SetReceived(isVip: false, isTaken: false);
            step.SetReceived(isVip: true, isTaken: false);
        }
    }

    internal void SetReceived(bool isVip, bool isTaken)
    {
        if (isVip) VipReceive = isTaken;
        else Receive = isTaken;
        LocalSaveManager.SetInt((isVip ? vipReceivedKey : receivedKey) + Id, isTaken ? 1 : 0);
    }
}

/// <summary>How far it is from one step of a pass to the next. After the last one nothing is left.</summary>
/// <param name="Level">Steps that are reached.</param>
public readonly record struct PassProgress(int Level, int Between, int Left)
{
    public static PassProgress Of(IReadOnlyList<PassStep> steps, int score)
    {
        int level = 0;
        while (level < steps.Count && steps[level].Complete) level++;
        return level == steps.Count ? new(level, 0, 0) : new(level, steps[level].ScoreToFinish - (level == 0 ? 0 : steps[level - 1].ScoreToFinish), steps[level].ScoreToFinish - score);
    }

    public float Fraction => Between > 0 ? 1 - (float)Left / Between : 1;
}
