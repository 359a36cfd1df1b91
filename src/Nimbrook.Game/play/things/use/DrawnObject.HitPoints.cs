using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

public partial class DrawnObject
{
    const float k_secondsToTimeoutHPMeter = 6, LeastHP = 0.01f, LeastChange = 0.001f;
    const float ShortestHPMeter = 300;                  // the toughest kind has the whole width of the template

    public bool Killed;                                 // by lost hit points, which change no more

    float secondsOfHPMeter;

    /// <summary>True when it died of it.</summary>
    public bool DoDamage(float amount)
    {
        Flasher.FlashWhite(this);
        return UpdateHP(-amount);
    }

    public bool UpdateHP(float delta)
    {
        if (Killed || Math.Abs(delta) < LeastChange) return false;

        HP += delta;
        if (HP <= LeastHP)
        {
            HP = 0;
            DieFromNoHP();
            return true;
        }

        ShowHealthMeter();
        return false;
    }

    void ShowHealthMeter()
    {
        if (!m_meter && AttachProgressBar(Consts.WorldUI_Slider_HP_Normal) is { ProgressBar: { } bar } && bar.Get<Widget>() is { Size: var size } frame)
            frame.Size = size with { X = ShortestHPMeter + (int)((float)Definition!.StartingHP / MatchObjectDefinition.s_maxStartingHPFound * Math.Max(0, size.X - ShortestHPMeter)) };
        m_meter.Alive()?.ProgressBarSlider.Alive()?.Value = HP / Definition!.StartingHP;
        m_meter.Alive()?.OptionalLabel.Alive()?.Text = LanguageManager.GetText("Info/Life").With($"{Math.Max(1, (int)HP)}/{Definition!.StartingHP}");
        secondsOfHPMeter = k_secondsToTimeoutHPMeter;
        WakeUp();
    }

    void UpdateHealthMeterTimeout()
    {
        if (secondsOfHPMeter > 0 && (secondsOfHPMeter -= Time.Delta) <= 0) DetachProgressBar();
    }

    /// <summary>Its loot is on the board, or in an orb, in the step in which it breaks.</summary>
    protected virtual void DieFromNoHP()
    {
        Killed = true;
        GameActionHandler.RegisterAction(GameActionTypeID.DestroyFromNoHP, this);
        var kind = Definition!;
        var place = Position2D;
        if (!TrySetToSetToDying(DeathReasonID.NoHPLeft)) DestroyDrawnObject(DeathReasonID.NoHPLeft);
        Drop(kind.BreaksInto, kind.BreakIntoCountRange.Random());
        Drop(kind.OnDefeated_Loot1, 1);
        Drop(kind.OnDefeated_Loot2, kind.OnDefeated_Loot2CountRange.Random());

        if (kind.DieVFXPrefabName != "") Globals.CreateFromPrefabAt(PrefabDB.Find(kind.DieVFXPrefabName), new(place, Z));
        if (kind.SFX_Destroyed != "") AudioPlayer.PlaySound(kind.SFX_Destroyed);

        void Drop(LootTable? table, int count)
        {
            for (; table != null && count > 0; count--)
                if (table.DropPrefab() is { } name) CreateAtPointAndSwoopToFreeCell(name, place).Forget();
        }
    }
}
