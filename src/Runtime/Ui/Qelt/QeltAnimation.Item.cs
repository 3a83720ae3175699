using System.Numerics;

namespace Fairground.Runtime;

public sealed partial class QeltAnimation
{
    const string Whole = QeltToolBox.WholeViewAnimationTarget;

    /// <summary>The property that an item changes.</summary>
    public enum Type
    {
        Alpha = 0,
        Scale = 1,
        Move = 2,
        Spin = 3,
        Color = 4,
        Size = 5,
    }

    /// <summary>
    /// One property of one target on its way to a value: an alpha, a scale, an anchored position, angles, a colour or
    /// a size. Items are replaced and never changed, so that all copies of a view share them.
    /// </summary>
    public sealed partial record Item(Type Type, Vector4 NewValue, float Time)
    {
        /// <summary>A widget of the view, or "Entire".</summary>
        public string Target { get; init; } = Whole;

        /// <summary>Where it begins; without this, from what is there. Seen at once, also while the item still waits.</summary>
        public Vector4? From { get; init; }

        public Ease Ease { get; init; } = Ease.Linear;

        public float Delay { get; init; }

        /// <summary>So much later for each step of the view's index.</summary>
        public float IndexBasedDelay { get; init; }

        /// <summary>Its time holds so many ways: there, back, there again.</summary>
        public int Loops { get; init; } = 1;

        /// <summary>The value counts from where the item begins.</summary>
        public bool Relative { get; init; }

        /// <summary>It ends somewhere on the way to its value, each time elsewhere.</summary>
        public bool Random { get; init; }

        /// <summary>What is drawn may as well be negative.</summary>
        public bool RNegative { get; init; }

        /// <summary>Up to so many seconds longer, each time others.</summary>
        public float RndTime { get; init; }

        /// <summary>A movement also goes into depth; a colour that is drawn also has another alpha.</summary>
        public bool UseDepth { get; init; }

        /// <summary>The item as it is right for that view: its own name, and none, stand for the whole view.</summary>
        public Item CheckErrors(QeltView view) => Target.IsNullOrEmpty() || Target == view.Name ? this with { Target = Whole } : this;

        public override string ToString() => $"TYPE={Type} TARGET={Target} V={NewValue} T={Time} D={Delay} L={Loops}";

        /// <summary>Where it leads this time.</summary>
        internal Vector4 EndFrom(Vector4 start)
        {
            var end = Random ? Draw(start) : NewValue;
            if (Type == Type.Move && !UseDepth)
                end.Z = Relative ? 0 : start.Z;
            return end;
        }

        Vector4 Draw(Vector4 start)
        {
            var from = Relative || Type == Type.Spin ? Vector4.Zero : start;
            var range = NewValue - from;
            var isEitherWay = RNegative && Relative && Type is Type.Scale or Type.Move;
            var drawn = from + new Vector4(Next(range.X), Next(range.Y), Next(range.Z), Next(range.W));
            if (Type == Type.Color && !UseDepth)
                drawn.W = from.W;
            return RNegative && ExtensionMethods._50x50() ? -drawn : drawn;

            float Next(float most) => ExtensionMethods.GetRandomF(most, isEitherWay);
        }
    }
}
