/*
 * Carries the outcome of one product's purchase or restore, with state and verification kept
 * apart.
 */
namespace Torvel;

public sealed record StoreTransaction(string ProductId, TransactionState State, VerificationState Verification);
