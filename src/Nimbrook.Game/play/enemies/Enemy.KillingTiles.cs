namespace Nimbrook;

// It floats to a living cell and hushes it until that is grey.
public sealed partial class Enemy
{
    int m_darkMagicAudioLoopID = Component_PlayingAudio.k_NONE;

    bool TrySetToKillTile()
    {
        if (Board.Instance.GetRandomLivingCell(preferEmpty: false) is not { } cell) return false;

        InitiateKillTile(cell);
        return true;
    }

    public void InitiateKillTile(Cell targetCell)
    {
        m_targetCell = targetCell;
        EnemyState = EnemyStateID.KillTile;
        BeingSubState_InteractingWithCellState = BeingSubState_InteractWithCellID.EnRoute;
        Laugh();
    }

    void EnemyUpdate_KillTile()
    {
        if (!m_targetCell || m_targetCell.Dead)
        {
            KillTile_StopAndCleanUp();
            SetToIdle();
            return;
        }

        switch (BeingSubState_InteractingWithCellState)
        {
            case BeingSubState_InteractWithCellID.EnRoute: Update_InteractWithCell_EnRoute(EnemyDef!.AttackObjectRange, EnemyDef.FastSpeed); break;
            case BeingSubState_InteractWithCellID.JustArrived:
                BeingSubState_InteractingWithCellState = BeingSubState_InteractWithCellID.Interacting;
                ParticleManager.AddLoopedParticlesTo(EnemyDef!.ChannelSpellPrefabEffectName, this);
                AudioPlayer.PlaySound("SFX_Bundle_EnemyChamberDarkMagic");
                m_darkMagicAudioLoopID = AudioManager.LoopAt(AudioManager.SFX_EnemyChannelMagic_LOOP, Node);
                break;
            default: m_targetCell.AddDeadeningProgress(Time.Delta / Math.Max(EnemyDef!.KillTile_Seconds, Time.Delta), EnemyDef.KillTile_UpToLevel); break;
        }
    }

    void KillTile_StopAndCleanUp()
    {
        ParticleManager.RemoveLoopedParticlesFrom(EnemyDef!.ChannelSpellPrefabEffectName, this);
        AudioManager.StopLoop(m_darkMagicAudioLoopID);
        m_darkMagicAudioLoopID = Component_PlayingAudio.k_NONE;
    }
}
