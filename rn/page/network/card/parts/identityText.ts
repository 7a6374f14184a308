import { plainRunText } from '@/components/richText/markup/plainRunText'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

const former = 2

/** What somebody is in a market. */
const roles: Record<number, { label: string; color: string }> = {
  1: { label: '供给方', color: '#BB7E28' },
  2: { label: '需求方', color: '#737EE5' },
  3: { label: '招聘方', color: '#BF63A4' },
  4: { label: '求职者', color: '#3DABE7' },
}

export const roleOf = ({ ai_tag_identity = 0 }: ContactCardData) => roles[ai_tag_identity]

/** What a person does, or did in former days. Empty for who tells nothing. */
export function careerOf({ common_company, company, position, identity_type }: ContactCardData) {
  const career = [common_company || company, position].filter(Boolean).join('·')
  return career && identity_type === former ? `前${career}` : career
}

/** The same with its verification and their role, as a marked text. */
export function identityText(card: ContactCardData) {
  const { judge = 0, position_judge = 0 } = card
  const career = careerOf(card)
  if (!career) return ''

  const role = roleOf(card)
  return (
    `<dref t=2 judge=${judge} position_judge=${position_judge} f=13 cs=#15161f>${plainRunText(career)}</dref>` +
    (role ? `<dref f=12 ml=2 cs=${role.color}> ·${role.label}</dref>` : '')
  )
}
