/*
 * Listens for answers to a form's avatar, profession and major entries and puts them into the card
 * through the scope's updateInfo. The entry ids decide twice: whether to listen at all, and which
 * answers are taken. An upload notice from the host is only tracked; the picture itself arrives
 * with the user info broadcast.
 */
import { plainReq } from '@/core/config/routeFields'
import { broadcastOf } from '@/core/events/broadcastOf'
import { useBroadcast } from '@/core/events/useBroadcast'
import { userInfoChanged } from '@/core/events/userInfoChanged'
import { type FormPart, type FormScope, isEntry, pingForm } from '@/page/profile/card/form/FormItem'
import { formSource } from '@/page/profile/card/form/pickerItems'
import { takeProfession } from '@/page/profile/card/form/takeProfession'
import { useProfessionMajorEvents } from '@/page/profile/edit/profession/useProfessionMajorEvents'

/** The host has uploaded the picture. */
const avatarUpdated = broadcastOf({ action: 'avatarUpdated' })

interface Props {
  forms: readonly FormPart[]
  scope: FormScope
}

const answered = ['avatar', 'profession', 'major']

/** Takes into the card what the host and other pages answer to the entries of a form. It draws nothing. */
export function CardFormNews({ forms, scope }: Props) {
  // Parts that are no entries, or have no id, add nothing to the list.
  const ids = forms.flatMap(part => (isEntry(part) && part.id) || [])
  // Hooks may not be called conditionally, so the listening sits in a component of its own that is
  // mounted only when needed.
  return answered.some(id => ids.includes(id)) ? <Listener ids={ids} scope={scope} /> : null
}

function Listener({ ids, scope }: { ids: readonly string[]; scope: FormScope }) {
  const { userInfo, updateInfo, context } = scope
  useBroadcast(userInfoChanged, ({ avatar, avatar_src, figure }) => {
    // Both avatar fields must be filled; a broadcast about other user info would otherwise
    // overwrite the picture with nothing.
    if (ids.includes('avatar') && avatar && avatar_src) updateInfo({ avatar, avatar_src, figure })
  })
  useBroadcast(avatarUpdated, () => pingForm(scope, '_avatar_updated', plainReq(context.req)))
  useProfessionMajorEvents(
    edit => {
      // The braces bind the else to the type: a major that the form does not ask for is dropped
      // instead of being taken as a profession.
      if (edit.type === 'major') {
        if (ids.includes('major')) updateInfo({ major2: edit.major })
      } else if (ids.includes('profession')) updateInfo(takeProfession(userInfo, edit.profession))
    },
    undefined,
    formSource(context.react_id),
  )
  return null
}
