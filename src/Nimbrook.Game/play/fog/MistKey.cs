namespace Nimbrook;

/// <summary>What opens an area of mist: the camp's Glow, unless the feature to which the land belongs has a key of its own.</summary>
public class MistKey(Component_FogArea area)
{
    const float SecondsForBank = 0.15f, SecondsInAHurry = 0.05f;

    public Component_FogArea Area { get; } = area;

    /// <summary>Of what the area needs.</summary>
    public virtual int Have => Math.Min(Area.Need, DrawnObject.TotalDragonPower);

    /// <summary>The camp glows brightly enough, and Glow alone does not lift it.</summary>
    public virtual bool IsLocked => !Area.IsInChain && Area.HasEnough;

    /// <summary>It cannot lift before this was made.</summary>
    public virtual MatchObjectDefinition? WaitsFor => null;

    /// <summary>The number on the sign is the camp's Glow.</summary>
    public virtual bool ShowsGlow => true;

    public virtual float SecondsBetweenBanks => Game.IsSpeedUpFlyAndUnfogTime ? SecondsInAHurry : SecondsForBank;

    /// <summary>Of those that follow each other only the next one shows what it needs.</summary>
    public virtual void ShowInTurn() => Area.ShowSign(!Area.IsInChain && !Area.isKeyedFog || Board.Instance.FindMinFirstFogAreaInAHomeArea() == Area || Area.isKeyedFog && !Game.InAHomeArea);

    /// <summary>The sign is written anew.</summary>
    public virtual void Write() { }

    public virtual void OnFrame() { }

    /// <summary>A tap tells what it asks for, or opens what is ready.</summary>
    public virtual void Tapped()
    {
        BrevinTween.PunchScale(Area.m_drawnObject, nameof(Tapped));
        if (IsLocked) FloatingText.CreateInfoText(LanguageManager.GetText("Mist/Locked_RichLand"), InfoTextColorID.Blue, Area.m_drawnObject);
        else if (Area.HasEnough) { if (!Game.IsFlyDragonToUnFog) Area.Unfog(); }
        else if (!UI_TutorManager.Instance.IsTutoring())
        {
            string help = Lessons.WayToBrighter != null ? LanguageManager.GetText("Mist/Three") : Area.m_fogGoal!.HelpText;
            UIManager.Show(new ModalDefinition_GoalFogInfo($"{Have} / {Area.Need}", help, LanguageManager.GetText("Fixed/Common/ElfPower")));
        }
    }

    /// <summary>The mist is about to lift.</summary>
    public virtual void Open() => Area.ShowSign(true);

    /// <summary>Takes what the land costs, in the step in which it becomes the player's.</summary>
    public virtual void Pay() { }

    /// <summary>In the same step: the land is his.</summary>
    public virtual void LandIsFree() { }
}
