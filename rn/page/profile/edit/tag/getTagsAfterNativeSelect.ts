import type { TagOption } from '@/page/profile/edit/check/changeSets'

/** What an editor offers once the page of tags has answered: what was chosen there, and what it had before, unchecked. */
export const getTagsAfterNativeSelect = (names: readonly string[], options: readonly TagOption[]): TagOption[] => [
  ...names.map(name => ({ name, checked: true })),
  ...options.flatMap(({ name }) => (names.includes(name) ? [] : { name, checked: false })),
]
