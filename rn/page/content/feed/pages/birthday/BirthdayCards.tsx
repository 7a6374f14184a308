/*
 * Draws the birthdays as a column of cards. `useBirthdays` supplies the card stores, `friendOf`
 * reduces each to the few fields drawn here, and the friend keeps its `card` so that presses and
 * wishes go back to that store. Nothing is kept in the components: which wishes are sent is read
 * from the card's `sendMap`. Both components are observers, since they read store state while
 * rendering.
 */
import { observer } from 'mobx-react-lite'
import { Avatar } from '@/components/avatar/Avatar'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable, view } from '@/components/parts/Part'
import { DrefLegacyText } from '@/components/richText/DrefLegacyText'
import { plainRunText } from '@/components/richText/markup/plainRunText'
import { scaleSize } from '@/components/scale/design750'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { type BirthdayFriend, friendOf, receiversOf } from '@/page/content/feed/pages/birthday/birthdays'
import { useBirthdays } from '@/page/content/feed/pages/birthday/useBirthdays'
import { RealNameFace } from '@/page/post/blocks/media/RealNameFace'

/**
 * The arrow is placed against the card's outer edge and covers 12 to 24 from the right. The name
 * row starts from the padded inside, so its margin of 24 ends it 36 from that edge, 12 clear of
 * the arrow. `Name` may shrink, so a long name is cut before the day beside it is pushed out.
 */
const {
  Block,
  ListContent,
  PersonalMessage,
  PersonalInfo,
  NameAndBirthday,
  Name,
  Birthday,
  Company,
  ToDetailIcon,
  QuickCommonWrap,
  CommentItem,
} = makeParts((tokens, isDark) => ({
  Block: view({ paddingTop: 12, backgroundColor: tokens['bg-page'] }),
  ListContent: touchable({
    marginHorizontal: 16,
    marginBottom: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  PersonalMessage: view({ flexDirection: 'row', alignItems: 'center' }),
  PersonalInfo: view({ flex: 1, marginLeft: 8 }),
  NameAndBirthday: view({ flexDirection: 'row', alignItems: 'center', gap: 8, marginRight: 24 }),
  Name: text({ flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: '600', color: tokens['common-primary'] }),
  Birthday: text({ fontSize: 12, lineHeight: 16, color: tokens['common-secondary'] }),
  Company: text({
    marginTop: 2,
    // The card has a padding of its own.
    marginRight: 111 - 12,
    fontSize: 12,
    lineHeight: 16,
    color: tokens['common-secondary'],
  }),
  ToDetailIcon: view({ position: 'absolute', top: 34, right: 12 }),
  QuickCommonWrap: scrollView({ flexDirection: 'row', marginTop: 12 }),
  CommentItem: touchable({
    justifyContent: 'center',
    height: scaleSize(56),
    marginRight: scaleSize(14),
    paddingHorizontal: scaleSize(32),
    borderRadius: scaleSize(28),
    backgroundColor: isDark ? tokens['tag-gray-bg'] : '#f4f5fa',
  }),
}))

/**
 * React Native lays out a scroll view's children in its content container, so their alignment goes
 * there and not into the style of `QuickCommonWrap`.
 */
const inRow = { alignItems: 'center' } as const
const wish = { fontSize: 13, lineHeight: 18 }

/** A card for each birthday, with what can be wished. */
export const BirthdayCards = observer(function BirthdayCards() {
  const { feeds } = useBirthdays()
  // With no feeds not even the block's top padding is drawn, so loading and having no birthdays
  // look the same here.
  return feeds.length > 0 ? (
    <Block>
      {feeds.map(friendOf).map((friend, position) => (
        <BirthdayCard key={friend.key} friend={friend} position={position} />
      ))}
    </Block>
  ) : null
})

/**
 * `position` is the card's index in the feeds, from 0, and is handed on when the card is pressed.
 */
const BirthdayCard = observer(({ friend, position }: { friend: BirthdayFriend; position: number }) => {
  const context = usePageContext()
  const { tokens } = useTheme()
  const { card, name, avatar, desc, day } = friend
  // Keyed by the text of the wish. A text found here turns its button pale and marks it as
  // selected.
  const sent = watchRecord(card.sendMap)
  // The filter for several friends is used on a list of one, so both places agree on who can be
  // wished. A card without an id, or without options, loses the whole row, the face included.
  const canWish = receiversOf([friend]).length > 0
  return (
    <ListContent
      accessibilityRole="none"
      activeOpacity={0.8}
      pressThrottle={500}
      onPress={() => card.onPressCard({ context, position })}
    >
      <PersonalMessage>
        <Avatar uri={avatar} size="m" shape="round" />
        <PersonalInfo>
          <NameAndBirthday>
            <Name numberOfLines={1}>{plainRunText(name)}</Name>
            <Birthday>{day}</Birthday>
          </NameAndBirthday>
          {desc ? <Company numberOfLines={1}>{plainRunText(desc)}</Company> : null}
        </PersonalInfo>
      </PersonalMessage>
      <ToDetailIcon>
        <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
      </ToDetailIcon>
      {canWish ? (
        <QuickCommonWrap horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={inRow}>
          <RealNameFace uri={card.user_avatar} />
          {card.quickComments?.option?.map(text => (
            <CommentItem
              key={text}
              accessibilityState={{ selected: Boolean(sent[text]) }}
              onPress={() => card.sendQuickComment({ context, text })}
            >
              <DrefLegacyText
                text={text}
                numberOfLines={1}
                textColor={tokens[sent[text] ? 'common-tertiary' : 'common-primary']}
                style={wish}
              />
            </CommentItem>
          ))}
        </QuickCommonWrap>
      ) : null}
    </ListContent>
  )
})
