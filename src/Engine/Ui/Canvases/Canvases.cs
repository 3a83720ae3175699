using System.Numerics;

namespace Fairground.Engine;

/// <summary>All canvases in use, in the order in which they are drawn.</summary>
static class Canvases
{
    sealed class State
    {
        public readonly List<Canvas> Running = [];
        public readonly List<Canvas> Sheets = [];
        public readonly List<Canvas> OnWindow = [];
        public bool IsSorted;

        /// <summary>One has come or gone since they were last drawn.</summary>
        public bool IsRearranged;
        public Vector2 FittedSize;
    }

    static readonly PerRun<State> state = new(() => new State());

    /// <summary>Those with an order of their own, the lowest first. The others are parts of these.</summary>
    public static List<Canvas> Sheets
    {
        get
        {
            var now = state.Value;
            if (!now.IsSorted)
                Sort(now);
            return now.Sheets;
        }
    }

    public static void Join(Canvas canvas)
    {
        if (!canvas.IsJoined)
            state.Value.Running.Add(canvas);
        canvas.IsJoined = true;
        MarkChanged(canvas.Object);
    }

    /// <summary>Something on a canvas came, went or changed places.</summary>
    public static void MarkChanged(SceneObject changed)
    {
        for (var thing = changed; thing is not null; thing = thing.Parent)
        {
            if (thing.Get<Canvas>() is not { Parts: { } parts })
                continue;
            parts.IsCollected = false;
            state.Value.IsSorted = false;
        }
    }

    /// <summary>The window may have a new size.</summary>
    public static void Fit()
    {
        var now = state.Value;
        if (now.FittedSize == Display.Size)
            return;
        now.FittedSize = Display.Size;
        foreach (var canvas in now.Running)
            canvas.Fit();
    }

    /// <summary>The topmost element under a point of the window that stops the pointer.</summary>
    public static SceneObject? Find(Vector2 pixels)
    {
        var sheets = Sheets;
        for (var i = sheets.Count - 1; i >= 0; i--)
        {
            if (sheets[i].FromWindow(pixels) is { } point && sheets[i].Parts.Find(point) is { } found)
                return found;
        }
        return null;
    }

    /// <summary>Whether no canvas keeps the player from a thing, which may be one of the world.</summary>
    public static bool Reach(SceneObject thing)
    {
        var sheets = Sheets;
        for (var i = sheets.Count - 1; i >= 0; i--)
        {
            if (sheets[i].Parts.Reach(thing) is { } answer)
                return answer;
        }
        return true;
    }

    public static bool ShowSomething => Sheets.Exists(static sheet => !sheet.Painting.Things.IsEmpty);

    /// <summary>Whether any looks different from when they were last drawn.</summary>
    /// <param name="isAtEase">What only sways can wait for the next picture.</param>
    public static bool HaveChanged(bool isAtEase = false)
    {
        if (isAtEase && FlatGpu.Current.Picture.IsCalm)
            return false;
        foreach (var sheet in Sheets)
        {
            if (sheet.Root.Place == CanvasPlace.Screen && !sheet.Painting.IsShown)
                return true;
        }
        return state.Value.IsRearranged;
    }

    /// <summary>Draws those on the screen over whatever the cameras have drawn.</summary>
    public static void Draw()
    {
        var (now, picture) = (state.Value, FlatGpu.Current.Picture);
        now.OnWindow.Clear();
        foreach (var sheet in Sheets)
        {
            if (sheet.Root.Place == CanvasPlace.Screen)
                now.OnWindow.Add(sheet);
        }
        var world = Cameras.AreRunning ? WorldGpu.Current.Picture : null;
        if (world is { Kept: null })
        {
            picture.Forget();
            foreach (var sheet in now.OnWindow)
                sheet.Draw();
        }
        else
        {
            picture.Draw(now.OnWindow, now.IsRearranged, world);
        }
        now.IsRearranged = false;
    }

    static void Sort(State now)
    {
        now.Running.RemoveAll(static canvas => !(canvas.IsJoined = canvas.IsRunning));
        now.Sheets.Clear();
        foreach (var canvas in now.Running)
        {
            if (canvas.IsSheet)
                now.Sheets.Add(canvas);
        }
        now.Sheets.Sort(static (a, b) =>
            a.SheetOrder != b.SheetOrder ? a.SheetOrder.CompareTo(b.SheetOrder) : CompareInTree(a.Object, b.Object));
        now.IsSorted = now.IsRearranged = true;
    }

    // The order in which a walk through the tree meets them: parents first, then children in order.
    static int CompareInTree(SceneObject a, SceneObject b)
    {
        var (depthA, depthB) = (Depth(a), Depth(b));
        for (var i = depthA; i > depthB; i--)
            a = a.Parent!;
        for (var i = depthB; i > depthA; i--)
            b = b.Parent!;
        if (a == b)
            return depthA.CompareTo(depthB);
        while (a.Parent != b.Parent)
            (a, b) = (a.Parent!, b.Parent!);
        return a.SiblingIndex.CompareTo(b.SiblingIndex);
    }

    static int Depth(SceneObject thing)
    {
        var depth = 0;
        for (var above = thing.Parent; above is not null; above = above.Parent)
            depth++;
        return depth;
    }
}
