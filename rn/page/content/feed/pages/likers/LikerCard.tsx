/*
 * Draws one liker from `ContactCardContext` and tells its `_action` when the card has come into
 * view.
 */
import { use } from 'react'
import { View } from 'react-native'
import { PersonRow } from '@/components/layout/PersonRow'
import { AuthorTags } from '@/components/member/AuthorTags'
import { useInView } from '@/core/exposure/useInView'
import { ContactCardContext } from '@/page/content/feed/pages/likers/ContactCardContext'
import { labelsOf } from '@/page/content/feed/pages/likers/useAction'
import { ShowcaseLine } from '@/page/person/showcase/ShowcaseLine'

const afterName = { marginLeft: 6 }

/** One who likes the post. */
export function LikerCard() {
  // The defaults let the card draw without a provider too, where the context is an empty object:
  // it then has no person data and no tap handler.
  const { card = {}, active_text, showcase, _action, ...liker } = use(ContactCardContext)
  const { disableInView, handleInView, onItemPress } = _action ?? {}
  // The first showing sets `disableInView`, which comes back here and switches the watching off.
  const place = useInView({ disabled: disableInView, onShow: () => handleInView?.(true) })
  return (
    <View ref={place} collapsable={false}>
      <PersonRow
        person={card}
        badges={<AuthorTags data={labelsOf(liker)} style={afterName} />}
        note={active_text}
        onPress={onItemPress}
      >
        <ShowcaseLine showcase={showcase} />
      </PersonRow>
    </View>
  )
}
