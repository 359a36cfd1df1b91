namespace Nimbrook;

/// <summary>
/// Questions to the backend on whose answer somebody waits. Of each function one is under way: the same question joins it, another one waits
/// its turn. Whoever asks is answered exactly once and within seconds, with null when there was no answer.
/// </summary>
public static class CloudAsk
{
    const float Patience = 5, PatienceForHelp = 6.6f;   // real seconds
    const string Help = "social_task_assist";
    const float LatestAnswer = 30;                      // real seconds after the question

    sealed class Question(string body, Func<Reply, bool>? belongs)
    {
        public readonly string Body = body;
        public readonly Func<Reply, bool>? Belongs = belongs;
        public readonly List<Action<Reply?>> Waiting = [];
    }

    sealed class Line
    {
        public readonly List<Question> Questions = [];  // in the order in which they came
        public Question? Asked;
        public readonly List<(string Body, double Time)> Unanswered = [];
    }

    static readonly Dictionary<string, Line> lines = [];

    /// <param name="belongs">Whether an answer names what was asked about; others are dropped. Without it, as answers of this function name nothing, no other question follows one whose answer may still come.</param>
    public static void Send(string function, string body, Func<Reply, bool>? belongs, Action<Reply?> done)
    {
        if (!lines.TryGetValue(function, out var line)) lines[function] = line = new();
        if (line.Questions.Find(question => question.Body == body) is not { } question) line.Questions.Add(question = new(body, belongs));
        question.Waiting.Add(done);
        GiveUp(function, line, question, done).Forget();
        AskNext(function, line);
    }

    public static Task<Reply?> Send(string function, string body, Func<Reply, bool>? belongs = null)
    {
        var answer = new TaskCompletionSource<Reply?>();
        Send(function, body, belongs, answer.SetResult);
        return answer.Task;
    }

    /// <summary>Somebody has waited for an answer of this function, so all of them are for here.</summary>
    internal static bool Hears(string function) => lines.ContainsKey(function);

    /// <summary>Null: the question failed.</summary>
    public static void Answer(string function, Reply? answer)
    {
        if (!lines.TryGetValue(function, out var line)) return;

        var asked = line.Asked;
        bool isItsOwn = asked != null && (answer == null ? line.Unanswered[0].Body == asked.Body : asked.Belongs?.Invoke(answer) != false);
        int which = line.Unanswered.FindIndex(sent => sent.Body == asked?.Body == isItsOwn);
        if (which >= 0) line.Unanswered.RemoveAt(which);
        if (isItsOwn)
        {
            End(line, asked!);
            foreach (var done in asked!.Waiting) Tell(done, answer);
        }
        AskNext(function, line);
    }

    static async Task GiveUp(string function, Line line, Question question, Action<Reply?> done)
    {
        await Wait.RealSeconds(function == Help ? PatienceForHelp : Patience);
        if (!line.Questions.Contains(question) || !question.Waiting.Remove(done)) return;

        if (question.Waiting.Count == 0) End(line, question);
        Tell(done, null);
        AskNext(function, line);
    }

    static void End(Line line, Question question)
    {
        line.Questions.Remove(question);
        if (line.Asked == question) line.Asked = null;
    }

    static void AskNext(string function, Line line)
    {
        if (line.Asked != null || line.Questions.Count == 0) return;

        line.Unanswered.RemoveAll(static sent => Time.RealNow - sent.Time >= LatestAnswer);
        line.Asked = line.Questions.Find(question => question.Belongs != null || line.Unanswered.TrueForAll(sent => sent.Body == question.Body));
        if (line.Asked == null) return;                 // tried again with the next question, and when a late answer has come

        line.Unanswered.Add((line.Asked.Body, Time.RealNow));
        CloudFuncC.CommonRequest(function, line.Asked.Body);
    }

    static void Tell(Action<Reply?> done, Reply? answer)
    {
        try { done(answer); }
        catch (Exception error) { Log.Error(error); }
    }
}
