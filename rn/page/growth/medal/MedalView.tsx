/*
 * Lays out a loaded medal: picture, name, description, status and rules scroll, while the button
 * for the next action stays fixed below them. The status and the name are read through
 * watchRecord, and useMedalAction decides from the same medal whether there is a button at all.
 * The scroll offset runs through one animated value into the title bar, which is drawn last and so
 * lies over the content.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { Animated } from 'react-native'
import { AnimatedTitleBar } from '@/components/bar/AnimatedTitleBar'
import { RightButton } from '@/components/bar/RightButton'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { image, netImage, part, text, view } from '@/components/parts/Part'
import { MarkedText } from '@/components/richText/MarkedText'
import { watchRecord } from '@/core/store/sharedRecord'
import { MedalStatus } from '@/page/growth/medal/MedalStatus'
import type { MedalInfo } from '@/page/growth/medal/medalApi'
import { BAR_HEIGHT, MEDAL_SHADOW_WIDTH, MEDAL_SIZE } from '@/page/growth/medal/medalSizes'
import { getMedalImage } from '@/page/growth/medal/medals'
import { useMedalAction } from '@/page/growth/medal/useMedalAction'
import shadow from '@/resource/growth/medal/shadow.png'

interface Props extends MedalInfo {
  /** Nothing where the member came from there. */
  onOpenWall?: () => void
}

const { Scroll, Medal, Shadow, Name, Desc, Rules, RuleTitle, RuleText, Bottom } = makeParts(() => ({
  Scroll: part(Animated.ScrollView, { flex: 1 }),
  Medal: netImage({ width: MEDAL_SIZE, height: MEDAL_SIZE }),
  Shadow: image({ width: MEDAL_SHADOW_WIDTH, height: 25, marginTop: 8 }),
  Name: text({
    marginTop: 4,
    paddingHorizontal: 16,
    fontSize: 24,
    lineHeight: 34,
    fontWeight: 'bold',
    textAlign: 'center',
    color: '#fff',
  }),
  Desc: text({
    marginTop: 6,
    paddingHorizontal: 32,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: '#ffffff80',
  }),
  Rules: view({ alignSelf: 'stretch', paddingHorizontal: 16 }),
  RuleTitle: text({ marginTop: 27, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: '#ffffffb3' }),
  RuleText: view({ marginTop: 5 }),
  Bottom: view({ paddingTop: 12, paddingHorizontal: 48, paddingBottom: 30 }),
}))

/**
 * The title bar covers the top of the scroll view, so the content starts 12 below its height.
 */
const content = { alignItems: 'center', paddingTop: BAR_HEIGHT + 12, paddingBottom: 30 } as const

/** One medal on its stage, what it is for, and what can be done with it. */
export const MedalView = observer(({ medal, desc, rules, onOpenWall }: Props) => {
  const { status, medal_name = '徽章' } = watchRecord(medal)
  const action = useMedalAction(medal)
  // Made in a state initialiser, so one value lives as long as the view. A new one at each render
  // would forget how far the page is scrolled.
  const [scrollY] = useState(() => new Animated.Value(0))
  // Also built once, as it is bound to the scrollY above. It writes the vertical offset of each
  // scroll event into that value.
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], { useNativeDriver: false }),
  )
  return (
    <>
      <Scroll onScroll={onScroll} scrollEventThrottle={16} contentContainerStyle={content}>
        <Medal source={{ uri: getMedalImage(medal) }} resizeMode="contain" accessibilityLabel={medal_name} />
        <Shadow source={shadow} />
        <Name accessibilityRole="header">{medal_name}</Name>
        {desc ? <Desc>{desc}</Desc> : null}
        <MedalStatus status={status} />
        <Rules>
          {rules.map((rule, index) => {
            // The rules carry no id, so their position serves as the key. That holds as long as a
            // block keeps no state of its own.
            const key = `${index}`
            return <RuleBlock key={key} {...rule} />
          })}
        </Rules>
      </Scroll>
      {action ? (
        <Bottom>
          <Button type="button_xl_block_gold_round" sending={action.isSending} onClick={action.send}>
            {action.label}
          </Button>
        </Bottom>
      ) : null}
      <AnimatedTitleBar
        dark
        animateScrollY={scrollY}
        scrollTitle={medal_name}
        rightNode={onOpenWall ? <RightButton onPress={onOpenWall}>徽章墙</RightButton> : undefined}
      />
    </>
  )
})

/** A link that brings no colour along is white on this ground. */
const withWhiteLinks = (text?: string) => text?.replace(/<dref\b(?![^>]*\scs=)/g, '<dref cs=#FFFFFF')

/**
 * Title and text are each optional. Links are coloured before MarkedText reads them: a dref tag
 * with only x=1 becomes dref cs=#FFFFFF x=1, while one that has a cs attribute anywhere inside it
 * stays as it is.
 */
const RuleBlock = ({ title, text }: MedalInfo['rules'][number]) => (
  <>
    {title ? <RuleTitle accessibilityRole="header">{title}</RuleTitle> : null}
    <RuleText>
      <MarkedText text={withWhiteLinks(text)} fontSize={14} lineHeight={20} textColor="#AFB1BC" />
    </RuleText>
  </>
)
