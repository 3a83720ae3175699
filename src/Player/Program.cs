using Fairground.Quiblo;
using Fairground.Runtime;
using Fairground.Valdren;

return Edition.Play(args, new Quiblo(), new Valdren());
