namespace Fairground.Engine;

sealed class MeshBuffers;
