namespace Fairground.Noxhall;

/// <summary>All that makes somebody faster or slower just now. Each reason counts once.</summary>
sealed class Paces
{
    readonly List<(string Reason, float Factor, double Until)> all = [];

    /// <summary>All of them together: that many times his usual speed.</summary>
    public float Factor
    {
        get
        {
            var factor = 1f;
            for (var i = all.Count - 1; i >= 0; i--)
            {
                if (all[i].Until <= Time.Now)
                    all.RemoveAt(i);
                else
                    factor *= all[i].Factor;
            }
            return factor;
        }
    }

    public void Set(string reason, float factor, float seconds = float.PositiveInfinity)
    {
        Remove(reason);
        all.Add((reason, factor, Time.Now + seconds));
    }

    public void Remove(string reason) => all.RemoveAll(pace => pace.Reason == reason);
}
