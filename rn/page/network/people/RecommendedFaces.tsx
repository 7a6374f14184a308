/*
 * Fetches recommended contacts once on mounting and shows them as a row of faces that scrolls
 * sideways; a tap opens the contact's page and passes from along. Until the reply is there, and
 * also when it fails or names nobody, the component draws nothing, so a page can place it without
 * a check of its own.
 */
import { useEffect, useState } from 'react'
import { ScrollView } from 'react-native'
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { readAs, record } from '@/core/record/record'
import { listOf } from '@/core/record/values'
import { fetchRecommendList } from '@/page/network/people/fetchRecommendList'
import { AvatarListCardParts, ContactRecommendParts } from '@/page/network/people/recommendParts'
import { type ContactCardData, contactCardData } from '@/page/record/person/ContactCardData'
import people from '@/resource/kit/people/group.png'

const reply = record({ contacts: listOf(contactCardData) })

const { ContactRecommendView, ContactRecommendTitle, ContactRecommendIcon, ContactRecommendTitleText } =
  ContactRecommendParts
const { AvatarList, AvatarBox, AvatarText } = AvatarListCardParts

/**
 * Made outside the component, so that each render passes the same objects.
 */
const wide = { alignSelf: 'stretch', marginTop: 32, marginHorizontal: 0 } as const
const room = { marginLeft: 0 }

/** Whom the member may like to know, where a page has nobody else to show. */
export function RecommendedFaces({ from }: { from: string }) {
  const [contacts, setContacts] = useState<readonly ContactCardData[]>([])
  // A reply without contacts becomes [], so that length can be read below. A failed request or
  // reading leaves the first [] in place and says nothing to the member.
  useEffect(() => {
    fetchRecommendList()
      .then(readAs(reply))
      .then(({ contacts: found = [] }) => setContacts(found))
      .catch(() => {})
  }, [])
  if (contacts.length === 0) return null
  return (
    <ContactRecommendView style={wide}>
      <ContactRecommendTitle>
        <ContactRecommendIcon source={people} resizeMode="contain" />
        <ContactRecommendTitleText>你可能想认识</ContactRecommendTitleText>
      </ContactRecommendTitle>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        <AvatarList style={room}>
          {contacts.map(contact => (
            <AvatarBox
              key={contact.ktid ?? contact.id}
              pressThrottle={500}
              onPress={() => open_contact_detail({ uid: contact.id, from })}
            >
              <ContactAvatar contact={contact} avatar_size="l" />
              <AvatarText numberOfLines={1}>{contact.name}</AvatarText>
            </AvatarBox>
          ))}
        </AvatarList>
      </ScrollView>
    </ContactRecommendView>
  )
}
