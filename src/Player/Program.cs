using Fairground.Grovil;
using Fairground.Quiblo;
using Fairground.Runtime;

return Edition.Play(args, new Quiblo(), new Grovil());
