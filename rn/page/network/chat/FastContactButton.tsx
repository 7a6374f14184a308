/*
 * Offers a first contact while useFastContact yields exactly 0, and the ordinary chat otherwise;
 * label and press both follow that one value. The first contact is made on a node page, and the
 * button turns once the broadcast about it arrives.
 */
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { KeltoNative } from '@/core/host/KeltoNative'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { ContactImageButton } from '@/page/network/chat/ContactImageButton'
import { useFastContact } from '@/page/network/chat/useFastContact'
import type { ContactCardData } from '@/page/record/person/ContactCardData'
import picture from '@/resource/network/card/fastContact.png'

interface Props {
  contact: ContactCardData
  from?: string
}

/** Makes a first contact without a friend request; after that it opens the chat. */
export function FastContactButton({ contact, from }: Props) {
  const { id } = contact
  // A card without is_fc gives undefined, which is not 0: the button then reads 发消息 and opens the
  // chat.
  const isFirst = useFastContact(contact) === 0
  const write = () => {
    if (!isFirst) return KeltoNative.chat?.(null, String(id), false, null, false)
    // An empty from falls back to fc_search just as a missing one does.
    const query = { u2: id, from: from || 'fc_search', component_project: 'rn' }
    openNodePage('uh_chat', query, { title: '极速联系', flag: false })
  }
  return (
    <ExposureTracker eventName="fast_contact_click" exposure={false} extra={{ uid2: id }}>
      <ContactImageButton source={picture} label={isFirst ? '极速联系' : '发消息'} onPress={write} />
    </ExposureTracker>
  )
}
