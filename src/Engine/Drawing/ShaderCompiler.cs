using System.Text;
using Raylib_cs;

namespace Fairground.Engine;

static unsafe class ShaderCompiler
{
    const int Vertex = 0x8B31, Fragment = 0x8B30;

    /// <summary>0 when the graphics card refuses it. The log has its reasons then.</summary>
    public static uint Build(string vertex, string fragment)
    {
        var (first, second) = (Compile(vertex, Vertex), Compile(fragment, Fragment));
        return first == 0 || second == 0 ? 0 : Rlgl.LoadShaderProgram(first, second);
    }

    static uint Compile(string text, int kind)
    {
        fixed (byte* start = Encoding.UTF8.GetBytes(text + '\0'))
            return Rlgl.CompileShader((sbyte*)start, kind);
    }
}
