/** How actively somebody looks for other work, as the guide asks it. */
export const jobStates = [
  { hunt_id: 1, label: '正在看机会', value: 'finding_chance' },
  { hunt_id: 3, label: '关注行情', value: 'care_market' },
  { hunt_id: 4, label: '半年不看机会', value: 'not_take_chance' },
] as const
