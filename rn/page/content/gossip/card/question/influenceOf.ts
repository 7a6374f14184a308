const later = 0.1

/** What an answer earns, and how the card asks for it: the first one may earn more than all others. */
export function influenceOf(answers: number, influence = 0) {
  if (!influence) return undefined
  const isFirst = answers === 0
  return { call: isFirst && influence > later ? '抢沙发' : '去回答', points: isFirst ? influence : later }
}
