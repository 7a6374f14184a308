/*
 * Draws the card of one recommended person: picture, name and job open the contact's page, a
 * button adds them, and a cross takes them away. The card keeps no state of its own. The cross
 * only reports rec_uid through onClose, and the owner of the list decides who takes the place.
 */
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { AddFriendButton } from '@/page/network/AddFriendButton'
import type { RecFriend } from '@/page/network/people/recFriends'

interface Props {
  friend: RecFriend
  from: string
  onClose: (uid: RecFriend['rec_uid']) => void
}

/**
 * The fixed width makes cards in a row match: 128 less 10 on either side leaves 108 for Person.
 * Close is absolute and drawn last, so it takes no room and lies over the corner.
 */
const { Box, Person, Name, Job, Close } = makeParts(tokens => ({
  Box: view({
    alignItems: 'center',
    width: 128,
    paddingHorizontal: 10,
    paddingVertical: 14,
    borderRadius: 8,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Person: touchable({ alignItems: 'center', alignSelf: 'stretch', marginBottom: 10 }),
  Name: text({ marginTop: 8, fontSize: 14, fontWeight: '500', lineHeight: 20, color: tokens['common-primary'] }),
  Job: text({ marginTop: 2, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
  Close: touchable({ position: 'absolute', top: 0, right: 0, padding: 8 }),
}))

/** One of several recommended people: to be asked, or to make room for another. */
export function RecFriendItem({ friend, from, onClose }: Props) {
  const { tokens } = useTheme()
  // id falls back to rec_uid only when undefined, not when null. The contact page and the add
  // button go by id, the cross by rec_uid.
  const { rec_uid, id = rec_uid, ktid, name, company, position } = friend
  return (
    <Box>
      <Person
        accessibilityRole="link"
        activeOpacity={0.8}
        pressThrottle={500}
        onPress={() => open_contact_detail({ uid: id, from })}
      >
        <ContactAvatar contact={friend} avatar_size="l" />
        <Name numberOfLines={1}>{name}</Name>
        {/* As high without a job. */}
        <Job numberOfLines={1}>{[company, position].filter(Boolean).join('·') || ' '}</Job>
      </Person>
      <AddFriendButton contact={{ id, ktid }} from={from} />
      <Close accessibilityLabel={`不再推荐${name ?? ''}`} hitSlop={6} onPress={() => onClose(rec_uid)}>
        <IconPicture kind="close" size={12} color={tokens['common-tertiary']} />
      </Close>
    </Box>
  )
}
