using Fairground.Bench;

return PeerRun.Play(args[1..]) ? 0 : 1;
