/*
 * Draws friends' birthdays as a sideways row, with one button that opens a dialog for wishing
 * several of them well. Fetched feeds become friends, the friends are narrowed to receivers, and
 * `useWishes` keeps the state that the button and the dialog share. Pressing a person goes to that
 * friend's own card instead.
 */
import { observer } from 'mobx-react-lite'
import { Avatar } from '@/components/avatar/Avatar'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable, view } from '@/components/parts/Part'
import { plainRunText } from '@/components/richText/markup/plainRunText'
import { usePageContext } from '@/core/page/PageContext'
import { friendOf, receiversOf } from '@/page/content/feed/pages/birthday/birthdays'
import { useBirthdays } from '@/page/content/feed/pages/birthday/useBirthdays'
import { useWishes } from '@/page/content/feed/pages/birthday/useWishes'
import { WishDialog } from '@/page/content/feed/pages/birthday/WishDialog'
import { useIfAllowed } from '@/page/content/publish/entrance/useIfAllowed'

/**
 * `Title` may shrink, so a long one is cut to its single line and leaves the button its room.
 * `flexGrow: 0` keeps the scroll view from stretching beyond the height of its row.
 */
const { Block, Head, Title, People, Person, Name, Day } = makeParts(tokens => ({
  Block: view({ paddingVertical: 12, borderBottomWidth: 8, borderColor: tokens['bg-page'] }),
  Head: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginHorizontal: 16,
  }),
  Title: text({ flexShrink: 1, fontSize: 16, lineHeight: 28, fontWeight: '600', color: tokens['common-primary'] }),
  People: scrollView({ flexGrow: 0, marginTop: 12, paddingHorizontal: 6 }),
  Person: touchable({ alignItems: 'center', width: 64, marginRight: 8 }),
  Name: text({ marginTop: 6, fontSize: 13, lineHeight: 18, color: tokens['common-primary'] }),
  Day: text({ fontSize: 11, lineHeight: 16, color: tokens['common-secondary'] }),
}))

/** Birthdays in a row, and one wish for several of them. */
export const BirthdayBlockV3 = observer(function BirthdayBlockV3() {
  const context = usePageContext()
  const ifAllowed = useIfAllowed()
  const { feeds, header } = useBirthdays()
  const friends = feeds.map(friendOf)
  // Not every friend has to be a receiver. The row still shows them all, while the button appears
  // only if at least one receiver is left.
  const receivers = receiversOf(friends)
  // Called here and not in the dialog, which is mounted only while `isOpen`: what the hook holds
  // outlasts a closing.
  const wishes = useWishes(receivers)
  // Has to stay below the hooks. Returning earlier would change how many of them run once the
  // friends arrive, which React does not allow.
  if (friends.length === 0) return null

  // The header may be absent, and its title counts only as non-empty text; otherwise the fixed
  // heading is shown.
  const { title } = header ?? {}
  return (
    <Block>
      <Head>
        <Title numberOfLines={1}>{typeof title === 'string' && title ? title : '好友生日'}</Title>
        {receivers.length > 0 ? (
          <Button type="button_s_exact_blue_round" onClick={ifAllowed(wishes.open)}>
            送祝福
          </Button>
        ) : null}
      </Head>
      <People horizontal showsHorizontalScrollIndicator={false}>
        {friends.map(({ key, card, name, avatar, day }, position) => (
          <Person
            key={key}
            activeOpacity={0.7}
            pressThrottle={500}
            onPress={() => card.onPressCard({ context, position })}
          >
            <Avatar uri={avatar} size="m" shape="round" />
            <Name numberOfLines={1}>{plainRunText(name)}</Name>
            <Day numberOfLines={1}>{day}</Day>
          </Person>
        ))}
      </People>
      {wishes.isOpen ? <WishDialog receivers={receivers} wishes={wishes} /> : null}
    </Block>
  )
})
