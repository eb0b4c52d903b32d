using System.Text.Json.Serialization;
using Kestrova.Common.Data.Cloud;
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud;

/// <summary>Writes and reads everything that the game and its server say to each other over HTTP.</summary>
[JsonSourceGenerationOptions(
    PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase,
    IgnoreReadOnlyProperties = true,
    RespectNullableAnnotations = true)]
[JsonSerializable(typeof(FirebaseRequestBodyImpl<FirebaseRequestForm>), TypeInfoPropertyName = "FirebaseRequestFormBody")]
[JsonSerializable(typeof(FirebaseRequestBodyImpl<BuyShopItemForm>), TypeInfoPropertyName = "BuyShopItemFormBody")]
[JsonSerializable(typeof(FirebaseRequestBodyImpl<GetGroupedLeaderboardResultForm>), TypeInfoPropertyName = "GetGroupedLeaderboardResultFormBody")]
[JsonSerializable(typeof(FirebaseRequestBodyImpl<GetInboxForm>), TypeInfoPropertyName = "GetInboxFormBody")]
[JsonSerializable(typeof(FirebaseRequestBodyImpl<GetLeagueResultForm>), TypeInfoPropertyName = "GetLeagueResultFormBody")]
[JsonSerializable(typeof(FirebaseRequestBodyImpl<GetMiniGamesForm>), TypeInfoPropertyName = "GetMiniGamesFormBody")]
[JsonSerializable(typeof(FirebaseRequestBodyImpl<GetPlayerDataForm>), TypeInfoPropertyName = "GetPlayerDataFormBody")]
[JsonSerializable(typeof(FirebaseRequestBodyImpl<GetUserDataForm>), TypeInfoPropertyName = "GetUserDataFormBody")]
[JsonSerializable(typeof(FirebaseRequestBodyImpl<GetShopDataForm>), TypeInfoPropertyName = "GetShopDataFormBody")]
[JsonSerializable(typeof(FirebaseRequestBodyImpl<PlayMiniGameForm>), TypeInfoPropertyName = "PlayMiniGameFormBody")]
[JsonSerializable(typeof(FirebaseRequestBodyImpl<ReadMessagesForm>), TypeInfoPropertyName = "ReadMessagesFormBody")]
[JsonSerializable(typeof(FirebaseRequestBodyImpl<SpendMoneyForm>), TypeInfoPropertyName = "SpendMoneyFormBody")]
[JsonSerializable(typeof(AuthorizationForm))]
[JsonSerializable(typeof(UpdateUserForm))]
[JsonSerializable(typeof(SendGameResultForm))]
[JsonSerializable(typeof(FirebaseResponse))]
[JsonSerializable(typeof(AuthorizationResponse))]
[JsonSerializable(typeof(EmptyFunctionResult))]
[JsonSerializable(typeof(GetGroupedLeaderboardResultResponse))]
[JsonSerializable(typeof(GetGroupedLeaderboardsResponse))]
[JsonSerializable(typeof(GetLeaderboardResponse))]
[JsonSerializable(typeof(GetLeagueResultResponse))]
[JsonSerializable(typeof(GetLeagueScoreResponse))]
[JsonSerializable(typeof(GetMessagesResponse))]
[JsonSerializable(typeof(GetMiniGamesInfoResponse))]
[JsonSerializable(typeof(GetPlayerResponse))]
[JsonSerializable(typeof(GetRunningGameResponse))]
[JsonSerializable(typeof(GetShopItemsResponse))]
[JsonSerializable(typeof(GetUserInventoryResponse))]
[JsonSerializable(typeof(GetUserStatsResponse))]
[JsonSerializable(typeof(GetWalletResponse))]
[JsonSerializable(typeof(PlayMiniGameResponse))]
public sealed partial class CloudJson : JsonSerializerContext;
