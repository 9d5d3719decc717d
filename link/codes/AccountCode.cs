namespace Shardwake.Link;

/// <summary>What an account event is about. Even ones ask; odd ones and the last answer.</summary>
public enum AccountCode : byte
{
    CreationRequest = 0, CreationConfirmation = 1, GuidRequest = 2, GuidDelivery = 3, ListRequest = 4, ListEntry = 5,
    ListEnd = 6,
}
