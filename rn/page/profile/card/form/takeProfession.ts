import { pick } from 'es-toolkit'
import { type Choice, getProfessionOrMajorIds, isProfessionValid, isStudent } from '@/core/member/professionPath'
import type { BusinessCard } from '@/page/person/card/complete_business_card'

const sideFields = ['company', 'cid', 'school_entry_censor_id', 'position'] as const

/** From a job to studies or back: company and position are a school and a subject then. Each side keeps its own. */
export function changeSide(card: BusinessCard, toStudies: boolean): BusinessCard {
  const [next, left] = toStudies ? (['__studies', '__job'] as const) : (['__job', '__studies'] as const)
  return {
    company: '',
    cid: undefined,
    school_entry_censor_id: undefined,
    position: '',
    ...(card[next] as BusinessCard | undefined),
    [left]: pick(card, sideFields),
  }
}

/** What a chosen industry changes on the card. */
export function takeProfession(card: BusinessCard, profession2: Choice): BusinessCard {
  const notes: BusinessCard = {
    __profession2_changed: true,
    ...(card.__profession_predict_clear ? { __profession_predict_clear: false } : {}),
    ...(card.__profession_predict_tips ? { __profession_predict_tips: null } : {}),
  }
  // Who confirms the industry keeps the direction within it.
  if (getProfessionOrMajorIds(profession2) === getProfessionOrMajorIds(card.profession2)) return notes
  const toStudies = isStudent(profession2)
  const isOtherSide = isProfessionValid(card.profession2) && isStudent(card.profession2) !== toStudies
  return { ...(isOtherSide && changeSide(card, toStudies)), profession2, major2: [], ...notes }
}
