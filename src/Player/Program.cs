/*
 * Hands the command line and a new object of each game to Edition.Play, whose result is the exit
 * code.
 */
using Fairground.Dovrane;
using Fairground.Fusemark;
using Fairground.Grovil;
using Fairground.Quiblo;
using Fairground.Rookmere;
using Fairground.Rovanta;
using Fairground.Runtime;
using Fairground.Valdren;

return Edition.Play(args,
    new Quiblo(),
    new Fusemark(),
    new Grovil(),
    new Dovrane(),
    new Rovanta(),
    new Rookmere(),
    new Pellix(),
    new Valdren());
