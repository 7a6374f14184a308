/*
 * Shows the faces of those behind a notice and decides where a tap leads. With several people it
 * opens a popup list; with one it opens the profile, or calls `onPress` if there is none.
 */
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { useAvatarPlaceholder } from '@/components/avatar/AvatarPlaceholderImage'
import { NoticeAvatarBox } from '@/components/avatar/NoticeAvatarBox'
import { PersonRow } from '@/components/layout/PersonRow'
import { PopupModal } from '@/components/overlay/PopupModal'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import type { NoticePerson } from '@/page/content/notice/interaction/InteractionNotice'

interface Props {
  people: readonly NoticePerson[]
  /** Over the list of several. */
  title: string
  /** Takes the tap on somebody without a profile. */
  onPress?: () => void
}

/** Who did it. One face opens a profile, several open as a list. */
export function NoticeFaces({ people, title, onPress }: Props) {
  const context = usePageContext()
  const placeholder = useAvatarPlaceholder()
  const [isOpen, setOpen] = useState(false)
  const [first] = people
  // At most two faces are drawn. An empty avatar becomes the placeholder, and so does an empty
  // list of people, so there is always at least one image.
  const images = people.length > 0 ? people.slice(0, 2).map(({ avatar }) => avatar || placeholder) : [placeholder]

  // Closes the popup before it navigates, so that it does not stay open over the profile.
  const openProfile = (target?: string) => {
    setOpen(false)
    openSchemaThrottle(context, target)
  }
  const openFirst = first?.target ? () => openProfile(first.target) : onPress
  // The key is made from the images, so other faces get a fresh avatar box. In the popup a person
  // without a `target` cannot be tapped: `onPress` serves the faces only.
  return (
    <>
      <NoticeAvatarBox
        key={images.join()}
        images={images}
        clickable
        onPress={people.length > 1 ? () => setOpen(true) : openFirst}
      />
      {people.length > 1 ? (
        <PopupModal visible={isOpen} title={title} footer={null} onClose={() => setOpen(false)}>
          <ScrollView>
            {people.map(({ target, ...person }, index) => (
              <PersonRow
                // biome-ignore lint/suspicious/noArrayIndexKey: behind nicknames, one member may come twice
                key={index}
                person={person}
                onPress={target ? () => openProfile(target) : undefined}
              />
            ))}
          </ScrollView>
        </PopupModal>
      ) : null}
    </>
  )
}
