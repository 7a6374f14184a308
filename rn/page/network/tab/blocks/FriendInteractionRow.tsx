/*
 * Puts up to three friends side by side, each a touchable with avatar, name and an invitation to
 * talk. A tap opens the chat through the native host; the optional call does nothing where the
 * host has no chat method. A friend whose ktid is undefined is keyed and addressed by id instead.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { KeltoNative } from '@/core/host/KeltoNative'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

/**
 * Friend has flex 1, so those shown share the width evenly: two friends get half of the row each,
 * three a third.
 */
const { Row, Friend, Lines, Name, Words } = makeParts(tokens => ({
  Row: view({
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: 12,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: tokens['common-border'],
  }),
  Friend: touchable({ flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 }),
  Lines: view({ flex: 1 }),
  Name: text({ fontSize: 13, lineHeight: 18, color: tokens['common-primary'] }),
  Words: text({ fontSize: 11, lineHeight: 15, color: tokens['common-blue'] }),
}))

/**
 * Further friends are dropped without a sign, and a shorter list is shown whole.
 */
const most = 3

/** Friends with whom there is something to talk about. */
export const FriendInteractionRow = ({ friends }: { friends: readonly ContactCardData[] }) => (
  <Row>
    {friends.slice(0, most).map(({ id, ktid = id, name, avatar }) => (
      <Friend
        key={ktid}
        activeOpacity={0.7}
        pressThrottle={500}
        onPress={() => KeltoNative.chat?.(null, String(ktid), false, null, false)}
      >
        <Avatar uri={avatar} size={32} shape="round" />
        <Lines>
          <Name numberOfLines={1}>{name}</Name>
          <Words>聊一聊</Words>
        </Lines>
      </Friend>
    ))}
  </Row>
)
