/*
 * Takes the player from the first scene through login and checks to the loader scene. OnCreated
 * attaches the handlers of the SDK, and OnStarted runs Begin, which loads texts, tutorials and
 * sound and then picks one of three starts. Those starts wait by looking at state that the
 * handlers and loaders set, mostly static flags and members of GameLoginC, so a flag that is never
 * set stops the start. All three end in ReadyToEnterGame, which changes the scenes. TakePictures
 * runs beside all this.
 */
using System.Text.Json.Serialization;

namespace Nimbrook;

/// <summary>The first scene: brings the player from the program's start to the loader scene.</summary>
public sealed partial class AppLoader : Component
{
    /// <summary>
    /// Also the name by which ReadyToEnterGame finds this scene to remove it.
    /// </summary>
    public const string Address = "Scene__AppLoader";

    const float StepProgress = 0.01f, SceneProgress = 0.3f;
    internal const float SecondsBetweenLooks = 0.3f;    // at how far the drawing is
    const int RateWhileDrawing = 30;                    // frames a second: without a graphics card painting takes cores from it
    /// <summary>
    /// In ticks, because CheckUnderageLogin compares birthDate with DateTime.Ticks.
    /// </summary>
    const long AdultBirthDate = 630012384000000000;     // where nobody asks for an age

    public static bool languageIsInit, tutorIsInit;     // the data loading waits for these
    static bool audioIsInit;

    /// <summary>
    /// The events are static and outlive this component, so each handler is taken off before it is
    /// added. Otherwise a second visit to this scene would have every result handled twice.
    /// </summary>
    protected override void OnCreated()
    {
        if (App.IsForDevelopers) DebugSetting.Instance = new();
        QuenbySdkListener.Event_OnUserProtocol -= OnUserProtocol;
        QuenbySdkListener.Event_OnUserProtocol += OnUserProtocol;
        QuenbySdkListener.VerifyDelegate -= VerifyCallBack;
        QuenbySdkListener.VerifyDelegate += VerifyCallBack;
        QuenbySdkListener.Event_LoginResult -= LoginResult;
        QuenbySdkListener.Event_LoginResult += LoginResult;
        CloudFuncC.RegisterEvent();
        Board.NamePlaces();
        // Comes after the handlers are attached, so that nothing the SDK reports while starting is
        // missed.
        QuenbySdk.Init();
    }

    protected override void OnStarted()
    {
        App.Mark("first scene");
        Begin().Forget();
    }

    async Task Begin()
    {
        TakePictures().Forget();
        if (HasPlayed || ChangeAnimation.IsLeftOut) await FirstPictures(GameStartUIC.Instance!); // who is new hears a story meanwhile
        if (HasPlayed) App.Hurry(LoadRoot.SecondsToHurry);
        GameLoginC.IsDebug = QuenbySdk.IsDebug();
        Begin("texts", InitLanguage, () => languageIsInit = true);
        Begin("tutorials", () => Create("Tutor/TutorRoot"), () => tutorIsInit = true);
        Begin("sound", () => Create("AudioPlayer"), () => audioIsInit = true);
        QmJson.Know([.. Features.All.Select(static feature => feature.Json).OfType<JsonSerializerContext>()]);
        GameData.BeginWithTables();
        QuenbySdk.ShowGameProtocolDialog();
        // The web is asked about first, so it wins where IsMini is true as well.
        await (IsWeb ? GameStartWithWebGL() : VersionSetting.GetInstance().IsMini ? GameStartWithMiniGame() : GameStart());
    }

    /// <summary>At the very first start all but the title is drawn while the player is here already.</summary>
    async Task TakePictures()
    {
        // Leaves the processor to the drawing until the first pictures are there; the rest is
        // awaited at the full frame rate.
        if (Assets.AwaitsFirstPictures) QuenbySdk.SetPreferredFramesPerSecond(RateWhileDrawing);
        while (Assets.AwaitsFirstPictures && !Assets.LacksPictures) await NewPictures();
        QuenbySdk.SetPreferredFramesPerSecond(GameLoginC.MAX_FPS);
        while (Assets.AwaitsPictures && !Assets.LacksPictures) await NewPictures();
        if (!Assets.LacksPictures) return;

        // The message needs its texts, which may not be loaded yet, as this method runs beside
        // Begin.
        await Wait.Until(() => languageIsInit);
        TellMissing();
    }

    /// <summary>Without the first ones there is nothing to play with.</summary>
    static void TellMissing() =>
        App.ShowError(LanguageManager.GetText("Home/NotDrawn"), Assets.AwaitsFirstPictures ? (LanguageManager.GetText("Script/Button_Exit"), App.Quit) : (LanguageManager.GetText("Script/Button_Okay"), static () => { }));

    static async Task NewPictures()
    {
        await Wait.Seconds(SecondsBetweenLooks);
        Assets.NoteAwaitedPictures();
        if (Assets.HasNewPictures) Assets.ReadPicturesAgain();
    }

    /// <summary>
    /// Shows only how far the drawing is, 0.25 as "25%". TakePictures, already running, reads the
    /// pictures.
    /// </summary>
    static async Task FirstPictures(GameStartUIC screen)
    {
        if (!Assets.AwaitsFirstPictures) return;

        screen.SetProgress(true);
        while (Assets.AwaitsFirstPictures)
        {
            float share = Assets.ShareOfFirstPictures;
            screen.SetProgressAndText(share, $"{share:0%}");
            await Wait.Seconds(SecondsBetweenLooks);
        }
        // The same bar shows the steps of the start next, so it goes back to 0.
        screen.SetProgressAndText(0, "");
        screen.SetProgress(false);
    }

    /// <summary>What fails here is missed later, but never holds up the start.</summary>
    static void Begin(string what, Action load, Action done)
    {
        try { load(); }
        catch (Exception error) { Log.Error(error, what + ":"); }
        // Stands outside the try, so the flag is set after a failure too. Without it
        // ReadyToEnterGame would wait forever.
        done();
    }

    static void InitLanguage() => LanguageManager.Initialize();

    static void Create(string address)
    {
        var node = Assets.Get<Template>(address).Alive()?.Create();
        // ReadyToEnterGame removes the first scene, and what was created here must stay.
        if (node != null) node.OutlivesScenes = true;
    }

    async Task GameStart()
    {
        var screen = GameStartUIC.Instance!;
        void Advance() => screen.AddProgressInAppLoader(StepProgress);

        await Wait.Until(static () => GameLoginC.IsSdkReady);
        Advance();
        LocalDB.Init();
        Advance();
        await screen.InitExUI();
        var root = screen.GetUiRoot().Alive();
        if (root == null) { App.ShowError("The start screen is missing.", ("Quit", App.Quit)); return; }
        Advance();
        App.Mark("start screen");
        ServerNoticeC.Instance.RequestNotice();

        if (GameCfgC.GetAppId() is AppId.Official or AppId.QQ)
        {
            VersionManager.Instance.TryGetLatestVersion();
            await Wait.Until(static () => VersionManager.Instance.GetLatestVersionSuccess);
            Advance();
        }

        // Who still has to press the button leaves time, in which the loader already gets ready.
        if (!NeedHideEnterGameBtn()) GameLoader.GetReady().Forget();
        root.UI_BeforeLogin(NeedHideEnterGameBtn(), GameCfgC.NeedHidePolicyBtn() || !HasTerms);
        await LoggedIn();
        App.Mark("log-in");
        root.ui_Waiting.IsOn = false;
        await ShowNotice(screen);
        screen.SetProgress(true);
        Advance();
        await root.UI_CheckShowIdentityVerification(GameLoginC.IDVerify);
        Advance();
        // Must follow LoggedIn, because the birth date comes with the saves.
        await CheckUnderageLogin(root);
        Advance();
        root.ui_Waiting.IsOn = true;                    // appears only to who waits for long
        await ReadyToEnterGame(screen);
    }

    /// <summary>
    /// ReadyToEnterGame asks this again. After GameStart it normally passes at once, but the web
    /// start has no other wait for the login.
    /// </summary>
    static async Task LoggedIn() => await Wait.Until(static () => GameLoginC.LoginState == LoginState.Success && GameLoginC.GetSavedVerifyFinish);

    /// <summary>A backend that says nothing keeps nobody out.</summary>
    static async Task ShowNotice(GameStartUIC screen)
    {
        if (ServerNoticeC.Instance.GetNoticeStateSuccess() <= 0) return;

        screen.PopUpNotice(ServerNoticeC.Instance.Notice);
        await Wait.Until(static () => ServerNoticeC.Instance.confirmNoticeOver);
    }

    /// <summary>Nobody is asked to agree to what he cannot read.</summary>
    static bool HasTerms => Consts.UserAgreementAddress != "" || Consts.PrivacyPolicyAddress != "";

    /// <summary>Who agreed and played before goes straight in.</summary>
    static bool HasPlayed => LocalSaveManager.Single.GetPolicyState() && LocalSaveManager.Single.GetLastVersionCode() > 1;
    static bool NeedHideEnterGameBtn() => GameCfgC.NeedHideEnterBtn() || HasPlayed;

    static async Task CheckUnderageLogin(LoadRoot? root)
    {
        if (root == null || GameCfgC.NeedSkipIdentityVerification()) { GameLoginC.birthDate = AdultBirthDate; return; }

        var now = TimeC.Cn.Now;
        // A later birth date means a younger player: born 17 years ago is above the limit of 18
        // years and brings the panel, born 20 years ago is below it and does not.
        if (now.AddYears(-18).Ticks < GameLoginC.birthDate) await root.ShowIdVerifyTipsPanel(TimeC.Helper.IsInPlayTime(now));
    }

    static async Task ReadyToEnterGame(GameStartUIC screen)
    {
        await LoggedIn();
        // The new scene is added beside this one, so the start screen stays visible until
        // everything awaited below is ready.
        var next = Scene.Add(GameLoader.Address);
        await Wait.Until(() => next.IsDone);
        screen.AddProgressInAppLoader(SceneProgress);
        await Wait.Until(static () => languageIsInit && tutorIsInit && audioIsInit && GameLoginC.IsDownloadSuccessOnce);
        if (next.Result == null) { App.ShowError("The game's first scene is missing.", ("Quit", App.Quit)); return; }

        // The new scene becomes active before the old one is removed.
        Scene.Active = next.Result;
        App.Mark("loader scene");
        var first = Scene.All.FirstOrDefault(static scene => scene.Name == Address);
        if (first != null) _ = Scene.Remove(first);
    }

    /// <summary>
    /// Once true it stays true; a later refusal does not take it back.
    /// </summary>
    static void OnUserProtocol(bool accepted) => GameLoginC.IsSdkReady |= accepted;

    static void VerifyCallBack(int state)
    {
        GameLoginC.IDVerify = ((IdVerifyState)state).ToString();
        // The start screen may be gone by now. Then the record to be saved holds just the state.
        var record = GameStartUIC.Instance.Alive()?.GetUiRoot().Alive()?.UI_IdVerifyResult((IdVerifyState)state) ?? new() { [GameLoginC.VerifyKey] = GameLoginC.IDVerify };
        CloudFuncC.UserSave(new() { [GameLoginC.VerifyKey] = QuenbyJson.Serialize(record) });
    }

    static void LoginResult(int code, string reason)
    {
        // Must come first: it takes in the code, and the lines below read the resulting
        // LoginState.
        GameLoginC.LoginResult(code);
        if (GameLoginC.LoginState != LoginState.Success) Log.Warn($"login: {GameLoginC.LoginState} {reason}");
        if (Game.HasResetMainPanel) return;

        // The start screen is told of success and failure alike. Without one, success needs no
        // word, since LoggedIn notices it.
        if (GameStartUIC.Instance.Alive()?.GetUiRoot().Alive() is { } root) root.UI_LoginAndIdVerifyResult(GameLoginC.LoginState, GameLoginC.IdVerifyState);
        else if (GameLoginC.LoginState != LoginState.Success) AskToTryAgain();
    }
}
