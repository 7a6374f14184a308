/** Where mobile numbers are from, by their last digit. Of some only the province is known, of most nothing. */
export const mobilePlaces = new Map<string, { province: string; city?: string }>([
  ['1', { province: '浙江', city: '杭州' }],
  ['2', { province: '四川' }],
])
