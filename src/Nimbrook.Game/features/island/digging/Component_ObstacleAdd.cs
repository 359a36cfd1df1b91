namespace Nimbrook;

/// <summary>At the foot of a rock: how many steps are left. It moves with the rock and needs no frames.</summary>
public sealed class Component_ObstacleAdd : Component
{
    const float SecondsToCome = 0.15f;

    public Component_Progress_Green progress_Green = null!;   // filled by the template

    /// <summary>Null, and reported, without a template.</summary>
    public static Component_ObstacleAdd? Below(ObstacleObject rock)
    {
        if (PrefabDB.Find(Consts.WorldUI_ObstacleAdd).Alive()?.Create(Board.InWorldUIRoot) is not { } made) return null;

        var marker = made.Get<Component_ObstacleAdd>()!;
        marker.progress_Green.Init(rock.Definition!.ItemLevel, rock.StepsLeft, needFade: false);
        made.WorldPosition = new(rock.Position2D, 0);
        made.Scale = Vector3.Zero;
        Tween.Scale(made, Component_ProgressMeter.k_VexatoWorldProgressMeterScale, SecondsToCome);
        return marker;
    }
}
