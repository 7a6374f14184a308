import { observer } from 'mobx-react-lite'
import { Animated } from 'react-native'
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { PhoneButton } from '@/page/recruit/card/PhoneButton'
import { SignalLine } from '@/page/recruit/card/SignalLine'
import { TagChips } from '@/page/recruit/card/TagChips'
import { TalentTags, TipBox } from '@/page/recruit/card/TalentTags'
import { openTalentDetail } from '@/page/recruit/contact/openTalentProfile'
import { CardHeader, CardHeaderText, CardWrapper } from '@/page/recruit/slide/slideCardParts'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import { useTalentList } from '@/page/recruit/talent/TalentListContext'

export interface SlideActions {
  /** The way to begin or to go on. */
  onDirectChat: (talent: TalentItem) => void
  /** Takes the talent out of the list. */
  onDislike?: (talent: TalentItem) => void
}

interface Props extends SlideActions {
  data: TalentItem
  index: number
  listLength: number
  width: number
  largeCardHeight: number
  /** From one slide to the next. */
  slideGap: number
  scrollOffsetAnimatedValue: Animated.Value
}

/** How much larger the card in the middle is than those beside it. */
export const scaleRatio = 1.05

const { Content, Person, Lines, Name, Line, Actions, Wide } = makeParts(tokens => ({
  Content: view({ flex: 1, gap: 16, padding: 20, overflow: 'hidden' }),
  Person: view({ flexDirection: 'row', gap: 12 }),
  Lines: view({ flex: 1, gap: 4 }),
  Name: text({ fontSize: 18, fontWeight: '600', lineHeight: 25, color: tokens['common-primary'] }),
  Line: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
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
  const { name, position, company, school, skill_tags = [], tip, recent_dc_chat } = watchRecord(data)
  const work = [position, company].filter(Boolean).join('·')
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
          <Person>
            <ContactAvatar contact={data} avatar_size="l" />
            <Lines>
              <Name numberOfLines={1}>{name || '神秘人'}</Name>
              {work ? <Line numberOfLines={1}>{work}</Line> : null}
              {school ? <Line numberOfLines={1}>{school}</Line> : null}
            </Lines>
            <PhoneButton item={data} item_no={index} />
          </Person>
          <TalentTags item={data} />
          {skill_tags.length > 0 ? <TagChips words={skill_tags} /> : null}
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
