using System.Text.Json.Serialization;
using Kestrova.Core.Cloud.Forms;

namespace Kestrova.Common.Data.Repositories;

[JsonSourceGenerationOptions(PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase, IgnoreReadOnlyProperties = true)]
[JsonSerializable(typeof(List<SendGameResultForm>))]
internal sealed partial class UnsentResultsJson : JsonSerializerContext;
