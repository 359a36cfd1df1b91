namespace Nimbrook;

/// <summary>What a film can be watched for. It is there, rests, is over for today, or there is none to see.</summary>
public abstract class UI_FilmOffer : Component
{
    public Node ADButton = null!, ADColdDownTime = null!, ADNextTime = null!, NoAD = null!;
    public Label ADColdDownTimeText = null!;

    int shownSecond = -1;

    protected abstract bool IsOver { get; }
    protected abstract bool Rests { get; }
    protected abstract string RestsFor { get; }

    protected override void OnShown() => shownSecond = -1;

    protected override void OnFrame()
    {
        if (TimeC.Cn.Now.Second != shownSecond) Refresh();
    }

    protected virtual void Refresh()
    {
        shownSecond = TimeC.Cn.Now.Second;
        bool isOver = IsOver, rests = !isOver && Rests, canWatch = AdManager.CanShowAD();
        (ADNextTime.IsOn, ADColdDownTime.IsOn) = (isOver, rests);
        (ADButton.IsOn, NoAD.IsOn) = (!isOver && !rests && canWatch, !isOver && !rests && !canWatch);
        if (rests) ADColdDownTimeText.Text = RestsFor;
    }
}
