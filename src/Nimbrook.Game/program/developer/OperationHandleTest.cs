namespace Nimbrook;

/// <summary>For developers without a keyboard: five quick taps, then six, then seven open their desk. Any other burst between them begins anew.</summary>
public sealed class OperationHandleTest : Component
{
    const float OPERATION_INTERVAL = 0.25f;

    static readonly int[] steps = [5, 6, 7];

    int continuousTimes, armed;
    double lastOperationTime;

    protected override void OnFrame()
    {
        foreach (var touch in Input.Touches)
            if (touch.Phase == TouchPhase.Began) OperationHandle(Time.RealNow);
        if (Time.RealNow - lastOperationTime < OPERATION_INTERVAL || !EndBurst()) return;

        armed = 0;
        DeveloperPage.Open();
    }

    internal void OperationHandle(double now)
    {
        if (now - lastOperationTime >= OPERATION_INTERVAL) EndBurst();
        continuousTimes++;
        lastOperationTime = now;
    }

    /// <summary>Whether it was the last that was missing. A single tap is none.</summary>
    internal bool EndBurst()
    {
        if (continuousTimes > 1 && armed < steps.Length) armed = continuousTimes == steps[armed] ? armed + 1 : 0;
        continuousTimes = 0;
        return armed == steps.Length;
    }
}
