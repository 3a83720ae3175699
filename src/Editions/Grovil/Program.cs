/*
 * Hands the command line and both editions to Edition.Play.
 */
using Fairground.Dovrane;
using Fairground.Grovil;

return Edition.Play(args, new Grovil(), new Dovrane());
