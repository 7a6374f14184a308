/*
 * Turns one unlock into an update for lists of people: `predict` picks whom it concerns and
 * `update` returns a changed copy. Both rest on `isCounted` and `agreementOf`, so they must agree
 * on who carries a count.
 */
import { isSameId } from '@/core/util/isSameId'
import type { ListUpdate } from '@/core/util/lists'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

/** Somebody much sought after was opened. The server tells the name, and how many unlocks are left. */
export interface HighTalentUnlock {
  id?: number | string
  unlock_name?: string
  left_num?: number | string
  trackable_token?: string
}

const open = {
  show_high_talent_block: 0,
  blur_name: false,
  blur_avatar: false,
  blur_base: false,
  blur_position: false,
}

/** Opens him in a list. All others whom such an unlock opens learn how many are left. */
export function unlockHighTalentFactory(unlock: HighTalentUnlock = {}): ListUpdate<ContactCardData> {
  const { id, unlock_name: name, left_num, trackable_token = '' } = unlock
  // Tests the type, not the truth, of the value: 0 left is a count and must reach the list.
  const isCounted = typeof left_num === 'string' || typeof left_num === 'number'
  // Other kinds of agreement carry no such count and stay untouched.
  const agreementOf = ({ item_resource_agreement: agreement }: ContactCardData) =>
    agreement?.type === 'high_talent_block' && agreement.high_talent_equity ? agreement : undefined
  return {
    predict: person =>
      isSameId(person.id, id) || (isCounted && Boolean(person.high_talent_equity || agreementOf(person))),
    update(person) {
      const { high_talent_equity: equity, highlight_info } = person
      const agreement = agreementOf(person)
      // Each part is spread only where its condition holds. With id 7 and 4 left, person 7 is
      // opened, while person 8, who has `high_talent_equity`, only gets the 4.
      return {
        ...person,
        ...(isSameId(person.id, id) && {
          ...{ ...open, name, trackable_token },
          highlight_info: highlight_info && { ...highlight_info, name },
        }),
        ...(isCounted && equity && { high_talent_equity: { ...equity, left_num } }),
        ...(isCounted &&
          agreement && {
            item_resource_agreement: {
              ...agreement,
              high_talent_equity: { ...agreement.high_talent_equity, left_num },
            },
          }),
      }
    },
  }
}
