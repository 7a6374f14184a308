import type { Option } from '@/components/choice/RadioOptionGroup'

/** Filters come from the server as plain texts, or as records that name their text in one of two ways. */
export type GivenOption = string | { value?: string | number; label?: string; name?: string }

export function readOption(given: GivenOption): Option {
  if (typeof given === 'string') return { value: given, label: given }
  const { value, name = '', label = name } = given
  return { value: value ?? label, label }
}
