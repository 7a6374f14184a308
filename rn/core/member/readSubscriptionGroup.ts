/** A group of subscriptions, and whether the member may still take its introductory offer. */
export function readSubscriptionGroup(record: unknown) {
  const { subscription_group_id: id, eligible } = (record ?? {}) as Record<string, unknown>
  if (!id || typeof id !== 'string') return undefined
  return { subscription_group_id: id, eligible: eligible === true || eligible === 1 || eligible === '1' }
}
