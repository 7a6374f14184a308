/*
 * Shows a number as a row of windows, each of which clips a column of digits that slides to its
 * last place. RollingNumber finds the value to start from and keys Digits by the target, so a new
 * target mounts new columns with an animation of their own. The direction of the change decides
 * which end of the columns comes first.
 */
import { useEffect, useState } from 'react'
import { Animated, Easing, PixelRatio, type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { usePrevious } from '@/components/hook/usePrevious'
import { digitsBetween } from '@/components/motion/digitsBetween'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, text, view } from '@/components/parts/Part'

interface Props {
  initialValue?: number
  /** A whole number. When it changes, the digits roll on. */
  targetValue: number
  textStyle?: StyleProp<TextStyle>
}

const { Row, Window, Roll, Digit } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row' }),
  Window: view({ overflow: 'hidden' }),
  Roll: animatedView({}),
  Digit: text({ textAlign: 'center', fontVariant: ['tabular-nums'], color: tokens['common-primary'] }),
}))

/** A number whose digits roll from one value to the next, as on a counter. */
export function RollingNumber({ initialValue = 0, targetValue, textStyle }: Props) {
  // `initialValue` counts only while there is no previous target.
  const from = usePrevious(targetValue) ?? initialValue
  return <Digits key={targetValue} from={from} to={targetValue} textStyle={textStyle} />
}

function Digits({ from, to, textStyle }: { from: number; to: number; textStyle: Props['textStyle'] }) {
  const [way] = useState(() => new Animated.Value(0))
  // The ends are put in order, so a falling number uses the same kind of columns as a rising one.
  // The length is that of the target: from 1286 to 998 it is 3.
  const [rolls] = useState(() => digitsBetween(Math.min(from, to), Math.max(from, to), String(to).length))
  // Without a line height, a font size of 24 gives 31, rounded from 31.2.
  const { fontSize = 14, lineHeight = Math.round(fontSize * 1.3) } = StyleSheet.flatten(textStyle) ?? {}
  // The system's font setting enlarges the text, so the window must grow with it: 31 at a scale of
  // 1.5 is 46.5.
  const height = lineHeight * PixelRatio.getFontScale()

  useEffect(() => {
    const roll = Animated.timing(way, {
      toValue: 1,
      duration: 900,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    })
    roll.start()
    return () => roll.stop()
  }, [way])

  return (
    <Row accessible accessibilityLabel={String(to)}>
      {rolls.map((digits, index) => {
        // A column of five digits at a height of 31 has to move by -124 to show its last one. A
        // column of one digit stays still.
        const end = (1 - digits.length) * height
        // A falling number starts at the far end of the column and slides back to its first digit.
        const outputRange = to < from ? [end, 0] : [0, end]
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a place of the number stays where it is
          <Window key={index} style={{ height }}>
            <Roll style={{ transform: [{ translateY: way.interpolate({ inputRange: [0, 1], outputRange }) }] }}>
              {digits.map((digit, turn) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: a digit may pass twice
                <Digit key={turn} style={[textStyle, { lineHeight, height }]}>
                  {digit}
                </Digit>
              ))}
            </Roll>
          </Window>
        )
      })}
    </Row>
  )
}
