namespace Nimbrook;

/// <summary>Asks whether days of play shall be spent, or says that there are too few.</summary>
public sealed class EveningsQuestion() : ModalDialogDefinition(Consts.UIPanel_SpendEvenings)
{
    public string Title = "", Note = "";
    public int Price, Has, Gems;
    public string Heap = "";                            // how the gems lie there
    public string? Picture;                             // stands there when there are neither gems nor goods
    public GoodsData[] Goods = [];                      // the first three are shown
}

/// <summary>An evening in the camp: what there is to have lies on the meadow, and beside the moon stands how many it takes.</summary>
public sealed class UIPanel_SpendEvenings : QuestionPopup
{
    const double SecondsOfDoubleTap = 0.3;
    const float RoomOfPicture = 122;
    const string Parcel = "parcel";

    static readonly float[] sizes = [1.7f, 1.45f, 1.25f, 1.05f];        // of one thing, of two, …

    // from the template
    public Label title = null!, price = null!, body = null!, note = null!, gemCount = null!;
    public Node gems = null!, other = null!, meadow = null!, no = null!, yes = null!, ok = null!;
    public Image heap = null!, shown = null!;
    public List<UICommonIconItem> things = [];

    Action? take, leave;
    double opened;
    Vector2? room;                                      // for the heap

    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        base.InitFromDefinition(definition);
        var question = (EveningsQuestion)definition;
        (take, leave, opened) = (question.ConfirmCallback, question.CloseCallback, Time.RealNow);
        (title.Text, note.Text, price.Text) = (question.Title, question.Note, $"{question.Price}");
        string takes = LanguageManager.GetText("Shop/Evenings/Takes").With(question.Price), has = LanguageManager.GetText("Shop/Evenings/Has").With(question.Has);
        body.Text = takes + (takes.EndsWith('。') ? "" : " ") + has;
        bool isEnough = question.Has >= question.Price;
        (no.IsOn, yes.IsOn, ok.IsOn) = (isEnough, isEnough, !isEnough);
        Show(question);
    }

    void Show(EveningsQuestion question)
    {
        var goods = question.Goods.Take(things.Count).ToArray();
        (gems.IsOn, other.IsOn) = (question.Gems > 0, question.Gems == 0 && goods.Length == 0);
        gemCount.Text = $"{question.Gems:n0}";
        if (gems.IsOn) heap.ShowFitted(heap.Picture = PrefabDB.PictureOf(question.Heap), room ??= heap.Size);
        if (other.IsOn) shown.ShowFitted(question.Picture ?? Parcel, RoomOfPicture);
        for (int i = 0; i < things.Count; i++)
        {
            things[i].Node.IsOn = i < goods.Length;
            if (i < goods.Length) things[i].InitIconAsync(goods[i].IconName, goods[i].goodsCount > 1 ? goods[i].goodsCount : 0, goods[i].goodsType == GoodsType.UnlimitedWork);
        }
        meadow.Scale = new(sizes[Math.Max(1, goods.Length + (gems.IsOn ? 1 : 0)) - 1]);
    }

    /// <summary>The second tap on a card is no answer.</summary>
    public void Take()
    {
        if (Time.RealNow - opened > SecondsOfDoubleTap) Answer(take);
    }

    public void Leave() => Answer(leave);
    public override void TapBeside() => Leave();
}
