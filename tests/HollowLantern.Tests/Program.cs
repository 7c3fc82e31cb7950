using HollowLantern.Tests.Data.Payloads;

// Tests start this assembly as a process of its own that they may kill.
return KilledWrites.RunAsChild(args) ? 0 : 1;
