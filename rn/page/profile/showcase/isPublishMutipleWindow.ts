interface Entry {
  type?: string
  count?: number
}

const kinds = ['job_card', 'cooperate_card']

/** Whether the member shows something of the other kind too. */
export function isPublishMutipleWindow(entries: readonly Entry[], kind: string, flag: boolean) {
  const other = entries[entries.findIndex(({ type }) => type === kind) === 0 ? 1 : 0]
  return kinds.includes(kind) && !flag && Boolean(other?.count)
}
