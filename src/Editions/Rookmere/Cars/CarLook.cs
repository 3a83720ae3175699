namespace Fairground.Rookmere;

/// <summary>A car as one sees it.</summary>
/// <param name="Paint">As 0xRRGGBB, like all of them.</param>
sealed record CarLook(CarShape Shape, uint Paint, uint? Stripe = null, CarTop Top = CarTop.None)
{
    /// <summary>All of one look share it.</summary>
    public Mesh Body => field ??= Bodywork.Build(this);
}
