using Fairground.Grovil;

return Edition.Play(args, new Grovil());
