namespace Fairground.Tarnvey;

/// <summary>Lets each number that comes into its label run up from nothing.</summary>
public sealed class CountsUp : UIBase
{
    const float Seconds = 0.9f;

    string goal = "", written = "";
    double begun;
    bool isThere;

    Label Label => field ??= Get<Label>()!;

    protected override void OnStart() => Count();

    // After whoever writes into it: his number is never seen as it came.
    protected override void OnLateUpdate() => Count();

    void Count()
    {
        // Money is counted in coins here.
        if (Label.Text != written)
            (goal, begun, isThere) = (Label.Text.TrimEnd('$'), Time.Now, false);
        if (isThere)
            return;
        isThere = Time.Now - begun >= Seconds;
        Label.Says(Write);
    }

    string Write() => written = At(MathF.Min(1, (float)(Time.Now - begun) / Seconds));

    string At(float part)
    {
        var digits = goal.TakeWhile(char.IsDigit).Count();
        if (digits == 0)
            return goal;
        var number = double.Parse(goal.AsSpan(0, digits)) * Easing.At(Ease.OutQuad, part);
        return number.ToFormatNumberSimple() + goal[digits..];
    }
}
