namespace Nimbrook;

/// <summary>Becomes another thing when it has been worked on long enough.</summary>
public sealed partial class Component_Constructible : Component, ISavedWithThing
{
    const float FinishShake = 0.05f, FinishShakeSeconds = 0.5f;

    public MatchObjectDefinition? m_targetDefinition;
    public int m_speedUpCost = 99;                      // gems

    DrawnObject m_foundation = null!;
    Timer m_timeLeft = new();                           // seconds of work
    readonly WorkBar bar = new();

    public bool Done { get; private set; }

    protected override void OnCreated() => m_foundation = Node.Get<DrawnObject>()!;
    protected override void OnStarted() => DrawnObject.Buildables.Add(m_foundation);
    protected override void OnDestroyed() => DrawnObject.Buildables.Remove(m_foundation);

    internal void Init(MatchObjectDefinition? target, float secondsOfWork, int speedUpCost)
    {
        (m_targetDefinition, m_speedUpCost) = (target, speedUpCost);
        m_timeLeft.Set(secondsOfWork);
    }

    /// <summary>Work of one frame.</summary>
    public void AddProgress(float secondsOfProgress)
    {
        if (Done) return;
        if (m_timeLeft.IsUpdateDone(secondsOfProgress))
        {
            FinishBuilding();
            return;
        }
        if (bar.ShowWork(m_foundation)) bar.Meter!.TryInitSpeedUpButton(Event_SpeedUpClicked);
    }

    protected override void OnFrame() => bar.Update(m_timeLeft.PercentElapsed);

    void Event_SpeedUpClicked() =>
        UIManager.Show(ModalDialogDefinition.Presets.PurchaseConfirmation(
            LanguageManager.GetText("Script/Dialog_SpeedUpConstruction_Title"), LanguageManager.GetText("Script/Dialog_SpeedUpConstruction_Body"),
            CurrencyID.Premium, m_speedUpCost, eventPlayerConfirmed: Event_SpeedUpConfirmed), UILayer.Normal);

    /// <summary>Paid and finished in the same step.</summary>
    public void Event_SpeedUpConfirmed()
    {
        var place = m_foundation.DrawnObjectPosition;
        if (Done || m_foundation.IsDestroyed || !Trade.Pay(CurrencyID.Premium, m_speedUpCost, GemSpendTo.UpgradeBuilding, FinishBuilding)) return;

        Globals.CreateFromPrefabAt(PrefabDB.Find(PrefabDB.kPrefabName_Particles_SpeedUp), place);
        AudioPlayer.PlaySound("SFX_SpeedUpBuild");
        BrevinTween.ShakeCamera(FinishShake, FinishShakeSeconds);
    }

    void FinishBuilding()
    {
        Done = true;
        bar.Hide();
        if (m_targetDefinition != null) m_foundation.DestroyAndReplaceWith(m_targetDefinition, wasConstructed: true).Forget();
        AudioPlayer.PlaySound("SFX_BuildingFinished");
        Game.Instance.Alive()?.SaveLevelOrCamp(0, force: false);
    }

    public void SaveInto(SaveData_DrawnObject record)
    {
        record.m_exists_constructible = m_targetDefinition != null;
        record.m_constructibleData = m_targetDefinition == null ? null : new() { m_targetPrefabName = m_targetDefinition.PrefabName, m_timeLeft = m_timeLeft.GetSaveDataObject(), m_speedUpCost = m_speedUpCost };
    }

    public void ReadFrom(SaveData_DrawnObject record)
    {
        if (record.m_constructibleData is not { } data) return;

        m_targetDefinition = MatchObjectDefinition.GetDefinition(data.m_targetPrefabName);
        if (data.m_timeLeft != null) m_timeLeft = new(data.m_timeLeft);
        m_speedUpCost = data.m_speedUpCost;
    }
}
