namespace Nimbrook;

/// <summary>The craftsmen beside the board: who is free, who is busy for how long, and a place for one more.</summary>
public sealed class UIWorker : Component
{
    const int WhoWait = 2;                              // on the shore, until somebody finds them
    const float PulseSize = 1.2f, SecondsUp = 0.2f, SecondsDown = 0.3f;

    static UIWorker? shown;

    // filled by the template: a place for each, with a face and a time below it
    public List<Node> places = [];
    public Node hire = null!, leaves = null!;
    public Label label_Worker_CountDown = null!;        // until the hired one leaves

    long shownSecond = -1;
    bool isDirty = true;

    /// <summary>Where those fly who join.</summary>
    public static Node? Place => shown.Alive()?.Node;

    /// <summary>Somebody has begun, ended, come or left.</summary>
    public static void RefreshWorkerCount()
    {
        if (shown) shown.isDirty = true;
    }

    protected override void OnShown() => (shown, isDirty) = (this, true);

    protected override void OnFrame()
    {
        long now = LocalDB.GetServerSecTimeNow();
        if (now == shownSecond && !isDirty) return;

        (shownSecond, isDirty) = (now, false);
        Worker.CheckExtraWorker();
        Worker.RemoveWhoseHireIsOver();
        bool hasHired = UIHelper.HasExWorker();
        for (int i = 0; i < places.Count; i++) Show(places[i], Worker.Workers.ElementAtOrDefault(i), isKept: i < WhoWait);
        hire.IsOn = Worker.Workers.Count < places.Count;
        leaves.IsOn = hasHired;
        if (hasHired) label_Worker_CountDown.Text = UIGlobal.GetFormatTime(UIHelper.GetExWorkerLeftSeconds());
    }

    static void Show(Node place, Worker? worker, bool isKept)
    {
        place.IsOn = worker != null || isKept;
        place.Child("Face")!.Get<Widget>()!.Color = worker == null ? new(0.5f, 0.62f, 0.77f, 0.45f) : worker.IsIdle ? Color.White : new(0.62f, 0.66f, 0.78f);
        place.Child("Time")!.Get<Label>()!.Text = worker == null ? LanguageManager.GetText("Shore/FindMe") : worker.IsIdle ? LanguageManager.GetText("Shore/Ready") : UIGlobal.GetFormatTime((int)worker.SecondsLeft);
    }

    protected override void OnCreated()
    {
        for (int i = 0; i < places.Count; i++)
        {
            int place = i;
            places[i].On().Tapped = _ => ShowWork(place);
        }
    }

    /// <summary>Whoever is busy is shown where he works, and whoever is free has found something to do. For whoever is not here yet it is told what craftsmen do.</summary>
    void ShowWork(int place)
    {
        if (place >= Worker.Workers.Count || Worker.Workers[place].IsIdle && !IslandTip.ShowNextWork()) ShowRules();
        else if (Worker.Workers[place] is { IsIdle: false, Target: { } at }) CameraManager.Instance.SetFollowTarget(at, useGlide: true);
    }

    public void ShowRules() => UIManager.Instance.OpenUIPanel(UIPanel_Rules_CraftMan.Template);

    public void OnBtnFarmerAddClicked() => UIPanel_Worker.Open();

    /// <summary>Somebody has joined.</summary>
    public static void Pulse()
    {
        if (shown) shown.DoWorkerIconChangeAct();
    }

    void DoWorkerIconChangeAct()
    {
        Tween.Stop(Node);
        Tween.Scale(Node, new(PulseSize, PulseSize, 1), SecondsUp).With(Ease.OutSine).Then(() => Tween.Scale(Node, Vector3.One, SecondsDown).With(Ease.InSine));
    }
}
