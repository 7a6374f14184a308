/** The gradients of a step line's segments, first to last. */
export const ActiveStepLineColor = [
  ['#5EB6FF', '#4690FF'],
  ['#4790FF', '#0052FF'],
  ['#0052FF', '#0152FF'],
] as const
