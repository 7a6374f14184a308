/*
 * Shows up to five friends under a title that counts all of them, and opens FrontFriendsPage on a
 * press anywhere in the block. The data comes from useFrontFriends, the hook FriendsPage also
 * waits on before it shows its list. An unfriending broadcast makes the block refresh, after which
 * it may vanish.
 */
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { IconPicture } from '@/components/icon/IconPicture'
import { useTheme } from '@/components/theme/useTheme'
import { useBroadcast } from '@/core/events/useBroadcast'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { unfriended } from '@/page/network/friendBroadcasts'
import { frontFriendsParts } from '@/page/network/ownFriends/frontFriendsParts'
import { useFrontFriends } from '@/page/network/ownFriends/useFrontFriends'
import comment from '@/resource/network/friend/comment.png'
import crown from '@/resource/network/friend/crown.png'
import flame from '@/resource/network/friend/flame.png'
import heart from '@/resource/network/friend/heart.png'
import star from '@/resource/network/friend/star.png'

/**
 * Five pictures for the five places: each stands in a Friend part, 20% wide like those of the
 * avatars, and so comes above one of them. Another number would break that alignment.
 */
const decorations = [heart, star, crown, flame, comment]

const { Container, TitleWrap, TitleText, TitleTextBold, Decorations, Decoration, FriendList, Friend, Name } =
  frontFriendsParts

/** The friends whom many want to know, with the way to all of them. */
export function FrontFriendsBlock() {
  const context = usePageContext()
  const { isDark } = useTheme()
  const { data, refresh } = useFrontFriends()
  // This hook stands before the early return below, as React needs the same hooks in the same
  // order on each render.
  useBroadcast(unfriended, refresh)
  const { qualified_list_on, qualified_friends_list, qualified } = data
  // Either condition alone hides the block: the switch may be on while nobody is in the list.
  if (!qualified_list_on || qualified_friends_list.length === 0) return null
  // `qualified` can be larger than the number of avatars, which ends at 5. Odd places are raised,
  // so star (1) and flame (3) stand higher than heart, crown and comment.
  return (
    <Container activeOpacity={0.7} onPress={() => openSchemaThrottle(context, screenRoute('FrontFriendsPage'))}>
      <TitleWrap>
        <TitleText numberOfLines={1}>
          你有 <TitleTextBold>{qualified}</TitleTextBold> 位好友，很多人都想认识
        </TitleText>
        <IconPicture kind="right" size={10} color={isDark ? '#D9B48C' : '#7A4A1E'} />
      </TitleWrap>
      <FriendList>
        <Decorations>
          {decorations.map((picture, place) => (
            <Friend key={String(picture)}>
              <Decoration source={picture} isHigh={place % 2 === 1} />
            </Friend>
          ))}
        </Decorations>
        {qualified_friends_list.slice(0, 5).map(friend => (
          <Friend key={String(friend.id)}>
            <ContactAvatar contact={friend} avatar_size="l" border />
            <Name numberOfLines={1}>{friend.name}</Name>
          </Friend>
        ))}
      </FriendList>
    </Container>
  )
}
