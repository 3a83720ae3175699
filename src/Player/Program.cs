using Fairground.Fusemark;
using Fairground.Quiblo;
using Fairground.Rovanta;
using Fairground.Runtime;
using Fairground.Valdren;

return Edition.Play(args, new Quiblo(), new Fusemark(), new Rovanta(), new Valdren());
