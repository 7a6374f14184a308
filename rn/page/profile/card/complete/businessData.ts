import { KTUserIdentityType } from '@/core/member/identityTypes'
import { isProfessionValid, isStudent, PROFESSION_CODE_FOR_STUDENT } from '@/core/member/professionPath'
import type { BusinessCard } from '@/page/person/card/complete_business_card'
import type { AskedCard } from '@/page/profile/card/cardChecks'
import { changeSide } from '@/page/profile/card/form/takeProfession'

const { InService, Student } = KTUserIdentityType

const unknown = 255

const isKnown = ({ identity_type, profession2 }: BusinessCard) =>
  (Number(identity_type) > 0 && Number(identity_type) !== unknown) || isProfessionValid(profession2)

/** The card as its checks read it. Of a newcomer it is open whether he works or studies. */
export function businessDataOf(card: BusinessCard): AskedCard {
  const isStudying = Number(card.identity_type) === Student || isStudent(card.profession2)
  const { education = [] } = card
  const studies = education.find(({ cur }) => Number(cur) === 1) ?? education[0]
  return {
    ...card,
    school: card.company,
    degree: card.degree ?? studies?.degree,
    isStudent: isKnown(card) ? isStudying : null,
  }
}

const jobFields = ['company', 'position', 'profession', 'major', 'location']
const studyFields = ['school', 'degree', 'location']

/** What the page asks for, one field after the other. */
export const askedFields = ({ isStudent }: AskedCard) => [
  'avatar',
  'realname',
  'isStudent',
  ...(isStudent ? studyFields : jobFields),
]

const studies = [[{ code: PROFESSION_CODE_FOR_STUDENT, name: '学生' }]]

/** What another kind of identity changes. Who comes back from the other side finds what he has entered there. */
export function changeKind(card: AskedCard, identity_type: number): BusinessCard {
  const toStudies = identity_type === Student
  if (Boolean(card.isStudent) === toStudies) return { identity_type }
  const { profession2, major2 } = card
  const industry = toStudies
    ? { profession2: studies, major2: [], __industry: { profession2, major2 } }
    : { profession2: [], major2: [], ...(card.__industry as BusinessCard | undefined) }
  return { ...changeSide(card, toStudies), ...industry, identity_type }
}

/** Where the wheels stand for who has not said it yet. */
export const kindOf = ({ identity_type, isStudent }: AskedCard) =>
  Number(identity_type) > 0 && Number(identity_type) !== unknown
    ? Number(identity_type)
    : isStudent
      ? Student
      : InService
