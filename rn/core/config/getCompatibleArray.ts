/** The list in a reply that gives it either bare or as a field of a record. */
export function getCompatibleArray<Item>(value: unknown, key: string): Item[] {
  const list = Array.isArray(value) ? value : (value as Record<string, unknown> | null | undefined)?.[key]
  return Array.isArray(list) ? list : []
}
