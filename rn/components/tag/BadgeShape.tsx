import { useState } from 'react'
import type { Animated, StyleProp, ViewStyle } from 'react-native'
import { BadgeParts } from '@/components/tag/BadgeParts'

export interface BadgeContent {
  /** A dot in the place of a number. */
  dot?: boolean
  count?: number
  /** A short text in the place of both. */
  text?: string
}

interface Props extends BadgeContent {
  /** It lies over a corner of what lies around it. */
  fixed?: boolean
  /** For a badge that moves. */
  scale?: Animated.Value
  style?: StyleProp<ViewStyle>
}

const { Dot, FixedDot, NumberWrapper, FixedNumberWrapper } = BadgeParts

/** The red mark of what is new: a text, a dot, a number, or nothing. */
export function BadgeShape({ dot, count = 0, text, fixed, ...look }: Props) {
  if (text) return <TextBadge key={text} text={text} {...look} />

  const DotShape = fixed ? FixedDot : Dot
  if (dot) return <DotShape {...look} />
  if (!(count > 0)) return null
  const shown = count > 99 ? '99+' : String(count)
  const number = <BadgeParts.Number>{shown}</BadgeParts.Number>
  return fixed ? (
    <FixedNumberWrapper digits={shown.length} {...look}>
      {number}
    </FixedNumberWrapper>
  ) : (
    <NumberWrapper {...look}>{number}</NumberWrapper>
  )
}

const { TextWrapper, TextContent, HelperTextContent } = BadgeParts

/** Chinese characters take two places. */
const displayWidth = (text: string) => text.length + (text.match(/[\u4E00-\u9FA5]/g)?.length ?? 0)

/** It knows its width: the narrow icon that it hangs on would cut it. */
function TextBadge({ text, ...look }: { text: string } & Pick<Props, 'scale' | 'style'>) {
  const [width, setWidth] = useState(displayWidth(text) * 5)
  return (
    <>
      <HelperTextContent aria-hidden onLayout={event => setWidth(Math.ceil(event.nativeEvent.layout.width))}>
        {text}
      </HelperTextContent>
      <TextWrapper content={width} {...look}>
        <TextContent numberOfLines={1}>{text}</TextContent>
      </TextWrapper>
    </>
  )
}
