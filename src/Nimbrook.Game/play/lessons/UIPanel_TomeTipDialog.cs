using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

/// <summary>Who explains something stands in the lower left corner, what he says in a bubble beside him. The game goes on meanwhile.</summary>
public sealed class UIPanel_TomeTipDialog : Component
{
    const float PunchGrowth = 0.025f, PunchSeconds = 1;
    const float HeightOfPlate = 160;                        // about what is held
    const float SecondsToRead = 6;                          // of a page; after that it is turned by playing on
    const float SecondsToPass = 5.5f;                       // of a remark
    const float SecondsToFollow = 11, SecondsToDecide = 40; // of one that leads somewhere, and as long as nobody touches anything
    const float SecondsBeforeTap = 1.5f;                    // until a tap on bare land is meant for the page
    const float SecondsBeforeHand = 1.8f;                   // that shows what the last page asks for
    const float SecondsAfterPanels = 0.3f;                  // until the last panel has left the screen
    const float SecondsBetweenLooks = 0.5f;                 // at what has come below him
    const float TextMargins = 112, SmallestBubble = 160, RoomForWay = 16;    // above the text with the header, and below it

    public Node Speech = null!, next = null!, way = null!;
    public Widget Bubble = null!;
    public Component_Vexa_DrawnObjectIcon m_drawnSpeaker = null!, m_drawnFocalObject = null!;
    public Node m_obj_textWide = null!, m_obj_textNarrow = null!, m_obj_pageCount = null!;
    public Label m_label_header = null!, m_label_textWide = null!, m_label_textNarrow = null!, m_label_pageCount = null!, m_label_focusObject = null!, wayText = null!;

    public TomeTip? m_currentTomeTip;
    public float goNextTutorDelay;                          // seconds from the last tap until the lesson goes on

    static readonly Box speaker = new(new(120, 168, 0), new(190, 280, 0));

    float raised, size;                                     // lessons are told in larger words than tips
    float? chosen;                                          // how high he stood as the page began
    PopupUIBase? below;                                     // he speaks over this panel, until another one comes
    double pageSince, panelsUntil, nextLook;
    bool knowsRows;                                         // whoever has set off a row needs no more words
    HelpArrowTypeID pointedAt;                              // by the page, where words alone don't show the place
    string language = "";                                   // in which the page is written
    Node? twin;                                             // Wick himself, on the panel below: he is not there twice

    Clips? Speaker => m_drawnSpeaker.DrawnObj.Alive()?.Node.Get<Clips>();
    Component_Vexa_UITransition Transition => Node.GetOrAdd<Component_Vexa_UITransition>();

    public bool IsShowing => Node.IsOn && Transition.IsShowing;

    public bool IsBeingRead => IsShowing && Time.Now - pageSince < SecondsToRead;

    /// <summary>While he spoke.</summary>
    public bool HasPlayedOn { get; private set; }

    /// <summary>All is written, and was there long enough for the hand to follow.</summary>
    public bool IsLastPageRead => IsInFront && Time.Now - pageSince > SecondsBeforeHand && m_currentTomeTip is { OnLastPage: true, DialogComplete: false }
        && TextLabel(m_currentTomeTip.CurrentStep).Node.Get<TextFade>() is { IsOn: false };

    /// <summary>Whoever has read a remark and goes on to a panel does not want to find it there when he comes back.</summary>
    bool IsNeededNoMore => IsShowing && !IsBeingRead && !UI_TutorManager.Instance.IsTutoring()
        && m_currentTomeTip is { OnLastPage: true, DialogComplete: false, LockInput: false, Way: null };

    /// <summary>It shares the lower edge with the plate about what is held.</summary>
    internal bool IsBesidePlate => IsShowing && raised < HeightOfPlate;

    /// <summary>It steps back while a panel is open.</summary>
    public bool IsInFront => IsShowing && Speech.IsOn;

    /// <summary>Where a tap does nothing else: bare land, mist, and things that can't be selected now.</summary>
    static bool IsLandTapped => InputManager.InputJustReleased() && !InputManager.Vexa_HasPriority && !InputManager.MouseFingerMovementIsDrag
        && (InputManager.ObjectUnderCursor.Alive() is { } thing ? !thing.Selected : !InputManager.GameObjectUnderCursor);

    protected override void OnCreated()
    {
        size = Speech.Scale.X;
        GameActionHandler.OnAction += SeeAction;
    }

    protected override void OnDestroyed() => GameActionHandler.OnAction -= SeeAction;

    protected override void OnHidden()
    {
        PointAt(HelpArrowTypeID.NONE);
        twin.Alive()?.IsOn = true;
        twin = null;
    }

    protected override void OnFrame()
    {
        bool isOverPanel = below.Alive() is { } panel && UIManager.Instance.GetLastShowingUI() == panel;
        if (UIManager.HasUI() && !isOverPanel)
        {
            panelsUntil = Time.Now + SecondsAfterPanels;
            if (IsNeededNoMore) Tapped();
        }
        if (IsInFront && (HasPlayedOn || m_currentTomeTip is { PassesBy: true }) && Time.Now - pageSince > SecondsOfRemark) Tapped(forceComplete: knowsRows);
        bool isWanted = isOverPanel || Time.Now > panelsUntil;
        if (IsInFront && Time.Now > nextLook && !InputManager.MainActionDown)
        {
            if (!IsBeingRead && m_currentTomeTip is { IsThingGone: true }) Tapped(forceComplete: true);
            else StandClear();
        }
        if (IsShowing && language != LanguageManager.CurrentLangaugeCode) ShowText(m_currentTomeTip!.CurrentStep);
        if (Speech.IsOn == isWanted)
        {
            if (isWanted && IsLandTapped && Time.Now - pageSince > SecondsBeforeTap) Tapped();
            return;
        }

        Speech.IsOn = isWanted;
        if (isWanted) Node.Get<Clips>().Alive()?.Play("appear");
    }

    float SecondsOfRemark => !way.IsOn ? SecondsToPass : Lessons.HasRested((float)(Time.Now - pageSince)) ? SecondsToDecide : SecondsToFollow;

    public void Open(TomeTip tip, MatchObjectDefinition? definition)
    {
        below = UIManager.Instance.GetLastShowingUI();
        if (below.Alive() != null && !twin && Node.Named("Wick") is { } other) (twin = other).IsOn = false;
        Speech.IsOn = true;
        Transition.Show();
        Node.Get<Clips>().Alive()?.Play("appear");
        SetData(tip, definition);
    }

    /// <summary>Shows the page at which the tip is, with the thing for which it was opened, if there is one.</summary>
    public void SetData(TomeTip tip, MatchObjectDefinition? definition)
    {
        (m_currentTomeTip, pageSince, HasPlayedOn, knowsRows) = (tip, Time.Now, false, false);
        var page = tip.CurrentStep;
        m_label_header.Text = LanguageManager.GetText(tip.m_locKey_header);
        m_label_pageCount.Text = $"{page.PageNumber}/{tip.NumPages}";
        m_obj_pageCount.IsOn = tip.HasMultiplePages;
        way.IsOn = tip is { Way: not null, OnLastPage: true };
        next.IsOn = !way.IsOn;
        if (way.IsOn) wayText.Text = LanguageManager.GetText(tip.WayText);
        ShowText(page);
        ShowSpeaker(page);
        ShowFocalObject(page, definition);
        chosen = null;
        StandClear();
        Tween.PunchScale(Speech, new(PunchGrowth, PunchGrowth, 0), PunchSeconds).Named("Punch TomeTip");
        PointAt(page.ArrowID);
    }

    void PointAt(HelpArrowTypeID place)
    {
        if (pointedAt != HelpArrowTypeID.NONE) BouncingArrow.Disable(pointedAt);
        pointedAt = place;
        BouncingArrow.Enable(place);
    }

    /// <summary>The panel or the buttons below him may be others by now.</summary>
    void StandClear()
    {
        nextLook = Time.Now + SecondsBetweenLooks;
        var bubble = Bubble.Node.Position;
        float height = RoomToSpeak.HeightFor(chosen, m_currentTomeTip?.About, m_drawnSpeaker.Node.IsOn ? Box.Between(speaker.Min * size, speaker.Max * size) : default, Box.Between(bubble * size, (bubble + new Vector3(Bubble.Size, 0)) * size));
        Speech.Position += new Vector3(0, height - raised, 0);
        raised = height;
        chosen ??= height;
    }

    Label TextLabel(TomeTipStep page) => page.HasFocalObject ? m_label_textNarrow : m_label_textWide;

    /// <summary>The bubble is as high as its text.</summary>
    void ShowText(TomeTipStep page)
    {
        language = LanguageManager.CurrentLangaugeCode;
        (m_obj_textNarrow.IsOn, m_obj_textWide.IsOn) = (page.HasFocalObject, !page.HasFocalObject);
        var label = TextLabel(page);
        label.Node.Get<TextFade>()!.Show(page.Text);
        float height = label.Measure(page.Text).Y;
        label.Size = new(label.Size.X, height);
        Bubble.Size = new(Bubble.Size.X, MathF.Max(SmallestBubble, height + TextMargins + (way.IsOn ? RoomForWay : 0)));
    }

    void ShowSpeaker(TomeTipStep page)
    {
        m_drawnSpeaker.Node.IsOn = page.HasSpeaker;
        if (page.HasSpeaker) DrawnObject.MakeIcon(page.SpeakerPrefab, m_drawnSpeaker, anchorToBottomOfBounds: true);
        Speaker.Alive()?.Trigger(page.Pose);
    }

    void ShowFocalObject(TomeTipStep page, MatchObjectDefinition? definition)
    {
        m_drawnFocalObject.Node.IsOn = m_label_focusObject.Node.IsOn = page.HasFocalObject;
        if (!page.HasFocalObject) return;

        string thing = definition?.PrefabName ?? page.FocalObjectPrefab;
        DrawnObject.MakeIcon(thing, m_drawnFocalObject, anchorToBottomOfBounds: false);
        m_label_focusObject.Text = MatchObjectDefinition.TryGetValue(thing, out var kind) ? kind.Name : "";
    }

    public void Tapped() => Tapped(forceComplete: false);

    public void Tapped(bool forceComplete)
    {
        if (m_currentTomeTip is not { DialogComplete: false } tip) return;

        tip.Advance(forceComplete);
        if (!tip.DialogComplete)
        {
            SetData(tip, null);
            return;
        }
        next.IsOn = false;
        if (UI_TutorManager.Instance.TakeEndOf(this)) return;

        Transition.Hide();
        UIManager.Instance.ProgressCallBack().Forget();     // what waited for the end of the tip
    }

    public void WayTapped()
    {
        var follow = m_currentTomeTip!.Way;
        Tapped(forceComplete: true);
        follow?.Invoke();
    }

    public void PreviousTapped()
    {
        if (m_currentTomeTip is not { } tip) return;

        tip.GoBackOnePage();
        SetData(tip, null);
    }

    /// <summary>Whatever it says has lost its meaning, for the level is won. What nobody could read comes again.</summary>
    public void ForceCompleteAndHide()
    {
        if (IsShowing && Time.Now - pageSince > SecondsBeforeHand) Tapped(forceComplete: true);
        else if (IsShowing)
        {
            ForceHide();
            UIManager.Instance.ProgressCallBack().Forget();
        }
    }

    public void ForceHide() => Transition.HideImmediate();

    /// <summary>Whoever does what the hand shows has understood, and nobody has to tap a tip away.</summary>
    void SeeAction(GameActionTypeID action, DrawnObject thing)
    {
        if (action != GameActionTypeID.Match || !IsShowing) return;

        bool isLearned = m_currentTomeTip!.CurrentStep.ArrowID == HelpArrowTypeID.InWorld_Generic;
        if (!isLearned && IsBeingRead)
        {
            HasPlayedOn = Game.InALevelArea;
            knowsRows |= HasPlayedOn && thing.ChainReactionDepth > 0;
            return;
        }

        Tapped();
        if (!isLearned) return;

        m_currentTomeTip.SaveCompletedState();              // what it asked for is done, whether or not the rest is read
        Speaker.Alive()?.Trigger("Happy");
    }
}
