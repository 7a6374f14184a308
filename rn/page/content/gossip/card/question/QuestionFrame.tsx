/*
 * Lays out what the cards of questions have in common and turns touches into calls on the store. A
 * card passes its own parts in as slots, and everything about the question goes on to QuestionBody
 * together with the handlers that the ground of the card uses. Each call to the store carries the
 * page context, and a press also carries the card's place in the list. The store's can_delete
 * decides whether the foot ends with the bin or with UnwillButton.
 */
import type { ReactNode } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { TapBox } from '@/components/touch/TapBox'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { QuestionBody } from '@/page/content/gossip/card/question/QuestionBody'
import type { QuestionCardProps } from '@/page/content/gossip/card/question/QuestionStore'
import { cardInset } from '@/page/post/cardInset'
import { UnwillButton } from '@/page/post/UnwillButton'

interface Props extends QuestionCardProps {
  /**
   * Left out, it falls to the 5 lines that QuestionBody sets.
   */
  numberOfLines?: number
  /** One row of pictures is shown. */
  isHidden?: boolean
  /** Above the question. */
  before?: ReactNode
  /** Between the question and the foot of the card. */
  children?: ReactNode
  /** At the foot, before the control for those who do not want the card. */
  footer: ReactNode
  /** Of the card's lower edge. */
  bottom?: number
}

/**
 * Good is placed absolutely and takes no room in the layout, which is why QuestionBody has to be
 * told of it and keep its first line short. The `bottom` variant puts the caller's number in the
 * place of the lower padding of 8.
 */
const { Card, Good, Foot, Control } = makeParts((tokens, isDark) => ({
  Card: part(
    TapBox,
    { padding: cardInset, paddingBottom: 8, backgroundColor: tokens['bg-card'] },
    { bottom: (paddingBottom: number) => ({ paddingBottom }) },
  ),
  Good: text({
    position: 'absolute',
    top: 16,
    right: 16,
    zIndex: 1,
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 11,
    fontWeight: '500',
    color: isDark ? tokens['common-secondary'] : '#A05600',
    backgroundColor: isDark ? tokens['tag-gray-bg'] : '#FFF1DB',
  }),
  Foot: view({ flexDirection: 'row', alignItems: 'center', minHeight: 40, marginTop: 8 }),
  Control: touchable({ alignItems: 'center', justifyContent: 'center', width: 32, height: 40, marginRight: -8 }),
}))

/** The ground that the cards of questions share: the question, and what can be done with the card. */
export function QuestionFrame({ dataStore, idx, before, children, footer, bottom, ...body }: Props) {
  const context = usePageContext()
  const { tokens } = useTheme()
  const { data, styleData, can_delete } = dataStore
  // One handler serves the ground, the texts and the job box, so a double tap is held back across
  // all of them and not for each apart.
  const onPressCard = useTapOnce(() => dataStore.onPressCard({ context, position: idx }))
  const onLongPressCard = () => dataStore.onLongPressCard({ context })
  // The mark may come with either record, and one is enough. The same flag draws the badge and
  // makes the body give way to it; if the two differed, the badge would cover words or leave a
  // hole.
  const isGood = Boolean(styleData.is_marked_good || data.is_marked_good)
  // `body` holds what the frame does not use itself, such as numberOfLines and isHidden. It is
  // spread first, so the feed, the question and the handlers named after it win over anything of
  // the same name.
  return (
    <Card
      activeOpacity={0.9}
      accessibilityRole="none"
      bottom={bottom}
      onPress={onPressCard}
      onLongPress={onLongPressCard}
    >
      {isGood ? <Good>优质问答</Good> : null}
      {before}
      <QuestionBody
        {...body}
        feed={data}
        question={styleData}
        isBesideBadge={isGood}
        onPress={onPressCard}
        onLongPress={onLongPressCard}
      />
      {children}
      <Foot>
        {footer}
        {can_delete ? (
          <Control accessibilityLabel="删除" pressThrottle={500} onPress={() => dataStore.onDelete({ context })}>
            <IconPicture kind="bin" size={16} color={tokens['common-tertiary']} />
          </Control>
        ) : (
          <UnwillButton data={data} />
        )}
      </Foot>
    </Card>
  )
}
