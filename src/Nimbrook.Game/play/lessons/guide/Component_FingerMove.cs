namespace Nimbrook;

/// <summary>A hand that draws a thing from one place of the board to another, again and again.</summary>
public sealed class Component_FingerMove : Component
{
    const float SecondsOfRest = 0.9f, SecondsToFade = 0.2f, SecondsToGrasp = 0.25f, ShareOfCopy = 0.6f;

    public float moveTime = 1;                          // seconds of one way
    public Sprite hand = null!, carried = null!;        // what it carries is a pale copy

    Vector2 start, end;
    float time;

    public int PlayTimes { get; private set; }          // ways since it was last sent

    public void SetMoveTwoTarget(Vector2 start, Vector2 end, Picture? thing)
    {
        (this.start, this.end, time, PlayTimes) = (start, end, 0, 0);
        carried.Picture = thing;
        Place();
    }

    protected override void OnFrame()
    {
        time += Time.Delta;
        if (time > SecondsToGrasp + moveTime + SecondsOfRest)
        {
            time = 0;
            PlayTimes++;
        }
        Place();
    }

    void Place()
    {
        float share = Math.Clamp((time - SecondsToGrasp) / moveTime, 0, 1);
        Node.WorldPosition = new(Vector2.Lerp(start, end, share * share * (3 - 2 * share)), Node.WorldPosition.Z);

        float gone = time - SecondsToGrasp - moveTime, seen = Math.Clamp(MathF.Min(time, SecondsToFade * 2 - gone) / SecondsToFade, 0, 1);
        hand.Color = hand.Color with { A = seen };
        carried.Color = carried.Color with { A = seen * ShareOfCopy };
    }
}
