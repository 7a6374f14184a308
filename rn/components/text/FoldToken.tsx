/*
 * Lays a pressable word along the last drawn line of a cut text. An empty box as wide as that line
 * pushes the word to the line's end; where both do not fit, the box shrinks, the word covers the
 * end of the line with its own ground, and a fade into the same colour leads up to it.
 */
import { useState } from 'react'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { part, touchable, view } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'
import { useTheme } from '@/components/theme/useTheme'
import { Text } from '@/core/theme/Text'

interface Props {
  text: string
  color: string
  fontSize?: number
  /** The last line that is drawn. */
  line: { width: number; height: number }
  onPress: () => void
}

const fadeWidth = vwv(84)

const { Line, Drawn, Fade, Ground, Press } = makeParts(tokens => ({
  Line: view({ position: 'absolute', right: 0, bottom: 0, left: 0, flexDirection: 'row' }),
  Drawn: view({ flexShrink: 1 }),
  Fade: part(AngleGradient, { position: 'absolute', top: 0, right: 0, bottom: 0, width: fadeWidth }),
  Ground: view({ backgroundColor: tokens['bg-card'] }),
  Press: touchable({ flex: 1, justifyContent: 'center' }),
}))

/** A word behind the end of a cut text, or over it where the line is full. */
export function FoldToken({ text, color, fontSize, line, onPress }: Props) {
  const { tokens } = useTheme()
  // True when the box came out more than 1 narrower than the line, a margin that leaves small
  // rounding aside. A line of 300 and a word of 60 in a width of 320 leave the box 260, so the
  // fade is drawn.
  const [isOver, setOver] = useState(false)
  const ground = tokens['bg-card']
  // Brings the touch height up to 40: a line of 20 gets 10 above and below, one of 40 or more gets
  // nothing.
  const beyondLine = Math.max(0, (40 - line.height) / 2)

  return (
    <Line pointerEvents="box-none" style={{ height: line.height }}>
      <Drawn
        pointerEvents="none"
        style={{ width: line.width }}
        onLayout={({ nativeEvent }) => setOver(nativeEvent.layout.width < line.width - 1)}
      >
        {isOver ? <Fade degree={90} colors={[`${ground}00`, ground]} /> : null}
      </Drawn>
      <Ground>
        <Press hitSlop={{ top: beyondLine, bottom: beyondLine, left: 8 }} onPress={onPress}>
          <Text style={{ color, fontSize }}>{text}</Text>
        </Press>
      </Ground>
    </Line>
  )
}
