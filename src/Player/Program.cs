using Fairground.Quiblo;
using Fairground.Rovanta;
using Fairground.Runtime;

return Edition.Play(args, new Quiblo(), new Rovanta());
