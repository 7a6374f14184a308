import { AppConfig } from '@/core/config/AppConfig'
import { toJson } from '@/core/host/Json'
import { KTUserIdentityType } from '@/core/member/identityTypes'
import { choice, chosenCodes, isStudent } from '@/core/member/professionPath'
import type { PageContextValue } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import { listOf } from '@/core/record/values'
import { post } from '@/core/request/formPost'
import { parse_json_info2 } from '@/core/request/readReply'
import { appendParams } from '@/core/util/urls'
import type { BusinessCard } from '@/page/person/card/complete_business_card'

const reply = readAs(record({ predict: listOf(record({ profession: choice, major: choice })) }))

interface Edited {
  card: BusinessCard
  /** The member has chosen an industry or a direction: nothing guesses it any more. */
  hasChangePM?: boolean
}

const codes = (value: BusinessCard['major2']) => {
  const chosen = chosenCodes(value)
  return chosen.length > 0 ? toJson(chosen) : undefined
}

/**
 * Fills in the industry and direction that go with company and position. `read` answers the card as it stands: a guess
 * that comes after another company, or after the member's own choice, is dropped.
 */
export async function predictIndustry(
  { auth_info }: Pick<PageContextValue, 'auth_info'>,
  read: () => Edited,
  update: (fields: Pick<BusinessCard, 'profession2' | 'major2'>) => void,
) {
  const { card, hasChangePM } = read()
  const { company, position, profession2, major2, identity_type } = card
  if (hasChangePM || isStudent(profession2) || Number(identity_type) === KTUserIdentityType.Student) return
  try {
    const body = { company, position, profession: codes(profession2), major: codes(major2) }
    const response = await post(appendParams(`${AppConfig.online_url}user/v5/predict_pfmj`, auth_info), { body })
    const [guess] = reply(await parse_json_info2(response)).predict ?? []
    const now = read()
    const isSame = now.card.company === company && now.card.position === position
    if (guess && isSame && !now.hasChangePM && now.card.profession2 === profession2 && now.card.major2 === major2) {
      update({ profession2: guess.profession, major2: guess.major })
    }
  } catch {
    // The member chooses it.
  }
}
