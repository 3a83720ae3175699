namespace Fairground.Runtime;

/// <summary>How far the player has come in a tutorial.</summary>
public sealed class DataTutorial : Data
{
    public long Step { get; private set; }

    /// <summary>Where the next start goes on. It can lie behind the present step, whose beginning the player has to see.</summary>
    public long StepToSave { get; private set; }

    /// <summary>Actions done in the present step.</summary>
    public long Amount { get; private set; }

    public override ReferenceTutorial? Reference => base.Reference as ReferenceTutorial;

    /// <summary>Null once the tutorial is completed.</summary>
    public ReferenceTutorialStep? CurrentStep => Reference?.Steps.StepAt(Step);

    public ReferenceTutorialStep? NextStep => Reference?.Steps.StepAt(Step + 1);

    public ReferenceTutorialStep? PreviousStep => Reference?.Steps.StepAt(Step - 1);

    /// <summary>Writing it completes the tutorial, whatever is written: nobody unlearns a game.</summary>
    public bool IsCompleted
    {
        get => Step >= Length;
        set
        {
            if (IsCompleted)
                return;
            SkipTo(Length);
            Send();
        }
    }

    /// <summary>The player has done what the step waits for, once.</summary>
    public void IncrementAmount()
    {
        if (CurrentStep is not { } step)
            return;
        Amount++;
        if (Amount < step.Count)
            Send();
        else
            IncrementStep();
    }

    public void IncrementStep()
    {
        if (CurrentStep is not { } done)
            return;
        StaticType.UI.Reaction(Message.TutorialStepComplete, Step);
        GoTo(Step + 1, done);
        Log.Info($"--- Next tutorial step {Step}");
        Send();
        if (IsCompleted)
            StaticType.UI.Reaction(Message.TutorialCompleted);
    }

    public void DecrementStep()
    {
        if (PreviousStep is not { } previous)
            return;
        GoTo(Step - 1, previous);
        Send();
    }

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("step", StepToSave).With("amount", Amount);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        Step = StepToSave = data.Extract<long>("step");
        Amount = data.Extract<long>("amount");
    }

    /// <summary>Leaves out what lies before a step, also at the next start.</summary>
    internal void SkipTo(long step) => Step = StepToSave = step;

    long Length => Reference?.Steps.Records.Count ?? 0;

    void GoTo(long step, ReferenceTutorialStep decides)
    {
        Step = step;
        StepToSave = decides.StepToSave == -1 ? step : decides.StepToSave;
        Amount = 0;
    }
}
