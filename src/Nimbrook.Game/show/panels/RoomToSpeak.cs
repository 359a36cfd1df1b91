namespace Nimbrook;

/// <summary>Whoever speaks, and every short message, covers nothing that somebody wants to press or read.</summary>
static class RoomToSpeak
{
    const float Step = 20, Highest = 800;               // above his usual place, in units of the interface
    const float CostOfButton = 50_000, CostOfHeight = 10, CostOfThing = 3_000, CostOfSubject = 200_000;     // as square units of covered words; of each unit
    const float CostOfWay = 0.3f, MostAside = 720, StepOfMessage = 20;     // for messages, which have no feet
    const float LeastSeen = 0.5f;                       // of a picture, as a part of its colour

    /// <summary>How far above his place he stands: as low as he can without hiding what can be merged. While he speaks he stays as near to that as he can.</summary>
    /// <param name="chosen">Where he began to speak; null when he does so now.</param>
    /// <param name="subject">What he speaks about, where it stands on the land, with its wish.</param>
    /// <param name="own">What he takes there, in units from the lower left corner of the screen.</param>
    public static float HeightFor(float? chosen, DrawnObject? subject, params ReadOnlySpan<Box> own)
    {
        var covered = new Covered();
        if (chosen == null) covered.LookAtLand();
        var (shown, wish) = subject && Camera.Main.Alive() is { } view
            ? (Covered.PlaceOf(subject, view), subject.Node.Get<Component_ProgressMeter>().Alive() is { } sign ? FreeView.OnScreen(sign.Place, view) : default)
            : default;
        var (best, lowest) = (0f, float.MaxValue);
        for (float height = 0; height <= Highest; height += Step)
        {
            float cost = MathF.Abs(height - (chosen ?? 0)) * CostOfHeight;
            foreach (var part in own) cost += covered.Cost(part, new(0, height)) + (Shared(part, shown, new(0, height)) + Shared(part, wish, new(0, height)) > 0 ? CostOfSubject : 0);
            if (cost < lowest) (best, lowest) = (height, cost);
        }
        return best;
    }

    /// <summary>The nearest place that is free for a message.</summary>
    /// <param name="usual">Where it stands when nothing is there, in units from the middle of the screen.</param>
    /// <param name="others">Messages that can still be read, and what they tell of.</param>
    public static Box PlaceFor(Box usual, params List<Box> others)
    {
        var covered = new Covered();
        var screen = GuiManager.UIRoot!.Get<UiRoot>()!;
        covered.Pressed.AddRange(others.Select(static other => other with { Center = other.Center + Middle }));
        var own = usual with { Center = usual.Center + Middle };
        var (best, lowest) = (Vector2.Zero, covered.Cost(own, default));
        for (float y = -MathF.Floor(own.Min.Y / StepOfMessage) * StepOfMessage; own.Max.Y + y <= screen.Height; y += StepOfMessage)
            for (float x = MathF.Max(-MostAside, -own.Min.X); x <= MathF.Min(MostAside, screen.Width - own.Max.X); x += StepOfMessage)
                if (new Vector2(x, y) is var way && way.Length() * CostOfWay is var far && far < lowest && far + covered.Cost(own, way) is var cost && cost < lowest) (best, lowest) = (way, cost);
        return usual with { Center = usual.Center + new Vector3(best, 0) };
    }

    /// <summary>A place of the land, in units from the middle of the screen.</summary>
    public static Box OnScreen(Box land) => Camera.Main.Alive() is { } view && FreeView.OnScreen(land, view) is var there ? there with { Center = there.Center - Middle } : default;

    static Vector3 Middle => GuiManager.UIRoot!.Get<UiRoot>()! is var screen ? new(screen.Width / 2, screen.Height / 2, 0) : default;

    /// <summary>The buttons, words, ribbons and faces in front, and the signs and gifts on the land.</summary>
    sealed class Covered
    {
        public readonly List<Box> Pressed = [];
        readonly List<Box> read = [], things = [];

        public Covered()
        {
            if (Front is not { } front || GuiManager.UICamera is not { IsOn: true } camera) return;

            var words = new List<Label>();
            front.AllBelow(words);
            foreach (var label in words)
                if (label.Node.IsShown && label.Text != "") read.Add(FreeView.OnScreen(label.Bounds, camera));
            var pictures = new List<Image>();
            front.AllBelow(pictures);
            foreach (var picture in pictures)
                if (picture.Node.IsShown && picture.Color.A > LeastSeen && FreeView.OnScreen(picture.Bounds, camera) is var there && FreeView.IsPart(there)) read.Add(there);
            Pressed = FreeView.ButtonsOn(front, camera);
            if (UIManager.HasUI() || !Board.Exists || Board.Instance.m_fogMap is not { } mist || Camera.Main.Alive() is not { } view) return;

            foreach (var area in mist.FogAreas.Values)
                if (area.ShownSign is { } sign) Pressed.Add(FreeView.OnScreen(sign, view));
            foreach (var gift in DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootBallReward).Concat(DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootOrbs)))
                if (!gift.IsPassing) Pressed.Add(FreeView.OnScreen(new(gift.DrawnCenter, new(gift.Width, gift.Height, 0)), view));
        }

        /// <summary>What can be merged, who waits for the player, and what stands over the land to be pressed. Only middles count of things: what looks out beside him can be taken.</summary>
        public void LookAtLand()
        {
            if (UIManager.HasUI() || Camera.Main.Alive() is not { } view) return;

            if (Board.Exists) Pressed.AddRange(FreeView.ButtonsOn(Board.InWorldUIRoot, view));
            foreach (var waiting in UIHintManager.Places) Pressed.Add(FreeView.OnScreen(waiting, view));
            foreach (var one in DrawnObject.SeenToMerge()) things.Add(PlaceOf(one, view));
        }

        public static Box PlaceOf(DrawnObject one, Camera view) => FreeView.OnScreen(new(one.DrawnCenter, new(one.HalfWidth, one.HalfHeight, 0)), view);

        public float Cost(Box part, Vector2 way)
        {
            float cost = 0;
            foreach (var thing in things)
                if (Shared(part, thing, way) > 0) cost += CostOfThing;
            foreach (var button in Pressed)
                if (Shared(part, button, way) > 0) cost += CostOfButton;
            foreach (var line in read) cost += Shared(part, line, way);
            return cost;
        }
    }

    static Node? Front => UIManager.HasUI() ? UIManager.Instance.GetLastShowingUI().Alive()?.Node : UIPanel_MainPanel.Current?.Node;

    static float Shared(Box part, Box other, Vector2 way)
    {
        float x = MathF.Min(part.Max.X + way.X, other.Max.X) - MathF.Max(part.Min.X + way.X, other.Min.X);
        float y = MathF.Min(part.Max.Y + way.Y, other.Max.Y) - MathF.Max(part.Min.Y + way.Y, other.Min.Y);
        return x > 0 && y > 0 ? x * y : 0;
    }
}
