/*
 * Moves the pictures of a reward from the middle of the panel to its counter. Fly runs as a
 * coroutine for each flight, waits its turn by the shared flights list, then calls Send for each
 * picture. Send pops up and scatters a copy of Template; the end of that drift starts Approach,
 * which bends the way towards the counter, and the end of that way calls Arrive. The picture
 * marked as last lands the flight, which takes it off the list and shortens the wait of those
 * behind it.
 */
using System.Numerics;

namespace Fairground.Runtime;

// The way of the pictures. Chance makes each a little different: how long it takes, where it drifts, how it turns.
public sealed partial class PanelAddResources
{
    /// <summary>Twice so long a flight waits for each one before it, unless that has landed meanwhile.</summary>
    const float SecondsBetween = 2;

    const float PopSeconds = 1.5f;
    const float ApproachAfter = 0.02f;
    const float PopSize = 0.7f, LandingSize = 0.4f;

    /// <summary>How far it drifts, in canvas units.</summary>
    const int Scatter = 100;

    /// <summary>How far beside its straight way the control point of the arc lies, as a part of that way.</summary>
    const float Bend = 0.35f;

    sealed class Flight(IPrice price, DataResource resource, ResourceElements target)
    {
        public IPrice Price => price;

        public DataResource Resource => resource;

        public ResourceElements Target => target;
    }

    IEnumerator<Wait> Fly(Flight flight)
    {
        yield return Wait.Seconds(0.1f);
        // Asks again once a second; a missing UI also keeps it waiting.
        while (UI?.CurrentPage != Page.Main)
            yield return Wait.Seconds(1);
        var pause = ValueOf(Delay, 0) / 2f;
        yield return Wait.Seconds(pause + SecondsBetween * flights.IndexOf(flight));
        // The place in the list is read anew, so a landing during the first wait shortens this
        // one: the third in line waits 4 s, then only 2 s if one before it has landed.
        yield return Wait.Seconds(SecondsBetween * flights.IndexOf(flight));
        if (!flights.Contains(flight))
            yield break;
        Part?.Play();
        yield return Wait.Seconds(pause);
        // At least one picture, since the last one has to land the flight and the count divides
        // the time below.
        var count = Math.Max(1, ValueOf(Sprites, 12));
        // The cast keeps the fraction: 8 s for 12 pictures give each about 0.67 s, where whole
        // numbers would give 0.
        var seconds = ValueOf(Time, 8) / (float)count;
        for (var i = 0; i < count; i++)
        {
            Send(flight, i, seconds, isLast: i == count - 1);
            yield return Wait.Seconds(0.02f + Chance.Range(0, 0.02f));
        }
    }

    // Games that have no such record get along with a usual value.
    static long ValueOf(ReferenceGetter getter, long usual) =>
        getter.ReferenceId.Length > 0 && getter.GetData<DataLong>() is { } data ? data.Value : usual;

    void Send(Flight flight, int number, float seconds, bool isLast)
    {
        // One chance value serves both size and time: 0.2 gives a scale of 0.9 reached in 1.7 s,
        // with the turning done after about 1.13 s.
        var (engine, extra) = (TweenEngine!, Chance.Range(0, 0.4f));
        var popping = PopSeconds + extra;
        var icon = MakeIcon(flight.Resource, number);
        Tune(engine.Scale(icon, new Vector3(PopSize + extra, PopSize + extra, 1), popping), Ease.OutBack);
        Tune(engine.LocalRotate(icon, Turn(720), popping * 2 / 3, RotateMode.FastBeyond360), Ease.OutSine);
        var drifting = engine.LocalMove(icon, new Vector3(Around(Scatter), Around(Scatter), 0), popping);
        Tune(drifting, Ease.OutSine);
        engine.OnComplete(drifting, () => Approach(flight, icon, seconds, isLast));
    }

    RectTransform MakeIcon(DataResource resource, int number)
    {
        var icon = Template!.Copy(Object);
        icon.Object.Name = $"{resource.ReferenceId} {number}";
        icon.Object.Active = true;
        icon.Tint = Color.White;
        icon.Show(resource.Reference?.GetSprite());
        icon.Show(resource.Reference?.GetSprite("noBorder"));
        icon.Rect.AnchorMin = icon.Rect.AnchorMax = new Vector2(0.5f);
        icon.Rect.AnchoredPosition = Vector2.Zero;
        icon.Rect.LocalEulerAngles = Turn(180);
        return icon.Rect;
    }

    void Approach(Flight flight, RectTransform icon, float seconds, bool isLast)
    {
        // The counter may have gone while the picture was popping up.
        if (TweenEngine is not { } engine || flight.Target.Image.Alive() is not { } counter)
        {
            icon.Object.Destroy();
            return;
        }
        // From here on local places are the counter's; keeping the world place avoids a jump.
        icon.Object.SetParent(counter.Object, keepWorldPlace: true);
        Tune(engine.Scale(icon, new Vector3(LandingSize, LandingSize, 1), seconds), Ease.OutSine, ApproachAfter);
        Tune(engine.LocalRotate(icon, Turn(1800), seconds, RotateMode.FastBeyond360), Ease.OutSine, ApproachAfter);
        // Arc takes its start at its first Move, so after the change of parent. A straight way of
        // 100 puts the control point 50 along and 35 to the side, and the curve swings out 17.5 at
        // its middle.
        var arc = new Arc(icon, new Vector3(50 + ExtensionMethods.GetRandom(50), 0, 0), Bend);
        var flying = engine.To(static () => 0f, arc.Move, 1, seconds);
        Tune(flying, Ease.OutSine, ApproachAfter);
        engine.SetTarget(flying, icon);
        engine.OnComplete(flying, () => Arrive(flight, icon, isLast));
    }

    void Arrive(Flight flight, RectTransform icon, bool isLast)
    {
        icon.Object.Destroy();
        flight.Target.Label.Alive()?.Transform.TweenScale(null, 1.15f, 0.05f, TweenMode.PingPong, 1, false);
        Sounds?.Play(SoundId.Count, Vector3.Zero);
        if (isLast)
            Land(flight);
    }

    static void Tune(string tween, Ease ease, float delay = 0)
    {
        TweenEngine?.SetEase(tween, ease);
        TweenEngine?.SetDelay(tween, delay);
    }

    static Vector3 Turn(int most) => new(0, 0, Around(most));

    static int Around(int most) => ExtensionMethods.GetRandom(most, bothSignes: true);
}
