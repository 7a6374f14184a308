import type { ContactCardData } from '@/page/record/person/ContactCardData'

type Found = Pick<ContactCardData, 'desc_lines' | 'show_high_talent_block' | 'show_enterprise_block' | 'outofrel'>

function wrapperOf({ show_high_talent_block, show_enterprise_block, outofrel }: Found) {
  if (show_high_talent_block || show_enterprise_block) return 'hightalentcard'
  return outofrel ? 'outofrelcard' : 'contactcard'
}

/** What the records of a person say of the card, and of the lines on it. */
export function collectContactPingData(person: Found): Record<string, unknown> {
  const ofLines = (person.desc_lines ?? []).flatMap(({ pingData }) => Object.entries(Object(pingData)))
  const fields = ofLines.map(([name, value]) => [name, Array.isArray(value) ? value.join(' ') : value])
  return { wrapper: wrapperOf(person), ...Object.fromEntries(fields) }
}
