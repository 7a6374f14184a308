/*
 * Draws one talent as a card whose size follows the scrolling, with a header that counts the
 * place, the talent's details and the buttons for chatting and disliking. A tap on the card opens
 * the talent's detail with the list taken from the context, so the card has to stand inside a
 * `TalentListProvider`. What the buttons do is left to the callbacks, which get the talent itself.
 */
import { observer } from 'mobx-react-lite'
import { Animated } from 'react-native'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { GreyTags } from '@/components/tag/GreyTags'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { PhoneButton } from '@/page/recruit/card/PhoneButton'
import { SignalLine } from '@/page/recruit/card/SignalLine'
import { TalentHead } from '@/page/recruit/card/TalentHead'
import { TalentTags, TipBox } from '@/page/recruit/card/TalentTags'
import { openTalentDetail } from '@/page/recruit/contact/openTalentProfile'
import { CardHeader, CardHeaderText, CardWrapper } from '@/page/recruit/slide/slideCardParts'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import { useTalentList } from '@/page/recruit/talent/TalentListContext'

/**
 * Leaving out `onDislike` also leaves out its button, and the chat button then has the row to
 * itself.
 */
export interface SlideActions {
  /** The way to begin or to go on. */
  onDirectChat: (talent: TalentItem) => void
  /** Takes the talent out of the list. */
  onDislike?: (talent: TalentItem) => void
}

interface Props extends SlideActions {
  data: TalentItem
  /**
   * Counted from 0; the header adds 1, so index 0 of 10 reads 为你推荐 1/10.
   */
  index: number
  listLength: number
  width: number
  largeCardHeight: number
  /** From one slide to the next. */
  slideGap: number
  /**
   * Shared by the cards of one list and measured in the same unit as `slideGap`: it equals `index
   * * slideGap` when this card is in the middle.
   */
  scrollOffsetAnimatedValue: Animated.Value
}

/** How much larger the card in the middle is than those beside it. */
export const scaleRatio = 1.05

const { Content, Actions, Wide } = makeParts(() => ({
  Content: view({ flex: 1, gap: 16, padding: 20, overflow: 'hidden' }),
  Actions: view({ flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 20, paddingBottom: 20 }),
  Wide: view({ flex: 1 }),
}))

/** One talent of several that are looked at one by one. */
export const TalentSlideCard = observer(function TalentSlideCard({
  data,
  index,
  listLength,
  width,
  largeCardHeight,
  slideGap,
  scrollOffsetAnimatedValue,
  onDirectChat,
  onDislike,
}: Props) {
  const { auth_info } = usePageContext()
  const list = useTalentList()
  // Watched within `observer`, so that a change of `recent_dc_chat` turns 立即沟通 into 继续沟通 though
  // `data` is still the same object.
  const { skill_tags = [], tip, recent_dc_chat } = watchRecord(data)
  // With a `slideGap` of 327 the card at index 2 has its full size at offset 654 and shrinks to 1
  // / 1.05, about 0.95, at 327 and 981. Clamping keeps cards further away at that size; without it
  // they would go on shrinking. The largest scale is 1, so `width` and `largeCardHeight` are the
  // size in the middle.
  const scale = scrollOffsetAnimatedValue.interpolate({
    inputRange: [index - 1, index, index + 1].map(place => place * slideGap),
    outputRange: [1 / scaleRatio, 1, 1 / scaleRatio],
    extrapolate: 'clamp',
  })
  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <CardWrapper
        accessibilityRole="none"
        activeOpacity={0.9}
        pressThrottle={500}
        onPress={() => openTalentDetail({ auth_info, talent: data, list, item_no: index })}
        style={{ width, height: largeCardHeight }}
      >
        <CardHeader>
          <CardHeaderText>{`为你推荐 ${index + 1}/${listLength}`}</CardHeaderText>
        </CardHeader>
        <Content>
          <TalentHead talent={data}>
            <PhoneButton item={data} item_no={index} />
          </TalentHead>
          <TalentTags item={data} />
          <GreyTags words={skill_tags} />
          <SignalLine item={data} />
          <TipBox words={tip} />
        </Content>
        <Actions>
          {onDislike ? (
            <Button type="button_l_exact_gray_round" onClick={() => onDislike(data)}>
              不合适
            </Button>
          ) : null}
          <Wide>
            <Button type="button_l_block_blue_round" pressThrottle={500} onClick={() => onDirectChat(data)}>
              {recent_dc_chat === 1 ? '继续沟通' : '立即沟通'}
            </Button>
          </Wide>
        </Actions>
      </CardWrapper>
    </Animated.View>
  )
})
