import { useRef } from 'react'
import { Animated } from 'react-native'
import { Dialog, type DialogHandle } from '@/components/overlay/Dialog'
import { makeParts } from '@/components/parts/makeParts'
import { part, scrollView } from '@/components/parts/Part'
import rules from '@/resource/feed/rank/rules.png'
import { RuleBarParts } from '@/styles/content/RuleBarParts'

interface Props {
  rules?: readonly string[]
  /** How far the page has scrolled. */
  animateScrollY: Animated.Value
}

const { RuleBar, RuleContent, RuleTitle } = RuleBarParts

const { Scroll, Rule } = makeParts(() => ({
  Scroll: scrollView({ flexGrow: 0 }),
  Rule: part(RuleBarParts.RuleText, { marginBottom: 8 }),
}))

/** A tab at the edge of the head, which opens the rules of the theme. It makes room for the posts. */
export function HelpRules({ rules: texts = [], animateScrollY }: Props) {
  const dialog = useRef<DialogHandle>(null)
  const onConfirmClick = () => dialog.current?.hide()
  if (texts.length === 0) return null

  const translateX = animateScrollY.interpolate({ inputRange: [0, 60], outputRange: [0, 24], extrapolate: 'clamp' })
  const renderDialogContent = () => (
    <Scroll>
      <RuleContent>
        <RuleTitle accessibilityRole="header">规则</RuleTitle>
        {texts.map((text, index) => (
          <Rule key={text}>{`${index + 1}. ${text}`}</Rule>
        ))}
      </RuleContent>
    </Scroll>
  )
  return (
    <>
      <Animated.View style={[edge, { transform: [{ translateX }] }]}>
        <RuleBarParts.RuleWrap accessibilityLabel="规则" style={inEdge} onPress={() => dialog.current?.show()}>
          <RuleBar source={rules} />
        </RuleBarParts.RuleWrap>
      </Animated.View>
      <Dialog
        ref={dialog}
        dialogData={{
          ...{ renderDialogContent, contentReplaceAll: true, confirmText: '我知道了', onConfirmClick },
          confirmStyle: 'button_xl_block_blue_round',
        }}
      />
    </>
  )
}

// Taps outside of a moved box are lost: the tab lies in one of its own size.
const edge = { position: 'absolute', top: 146, right: 0, width: 24, height: 40, zIndex: 20 } as const
const inEdge = { top: 0 }
