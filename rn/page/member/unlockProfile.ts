import { isSameId } from '@/core/util/isSameId'
import type { ListUpdate } from '@/core/util/lists'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

/** Opens somebody in a list once the server has taken an unlock for him: `findAndUpdate({ id }, unlockProfile, token)`. */
export const unlockProfile = ({ id = '' }: { id?: number | string }): ListUpdate<ContactCardData> => ({
  predict: person => isSameId(person.id, id),
  update: (person, trackable_token) => ({
    ...person,
    outofrel: false,
    ...(trackable_token && { trackable_token, show_visit_block: 1 }),
  }),
})
