/*
 * Draws a short pressable line: a label, a mark for new requests and an arrow to the right. The
 * mark is either the number in a pill or a plain dot. Text and count come from the parent, and the
 * press goes back to it through useTapOnce.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { themes } from '@/core/theme/Theme'
import { useTapOnce } from '@/core/util/useTapOnce'

interface Props {
  text: string
  /** How many requests are new. */
  redNum: number | null
  /** A dot in the place of their number. */
  isDot?: boolean
  isUIV7?: boolean
  onPress: () => void
}

/**
 * The pill takes its red from the light theme whatever theme is on, while the dot follows the
 * current one.
 */
const { Row, Label, Pill, Count, Dot } = makeParts(tokens => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', gap: 4 }),
  Label: text(
    { fontSize: 12, lineHeight: 16, color: tokens['common-secondary'] },
    { isUIV7: { color: tokens['common-tertiary'] } },
  ),
  Pill: view({
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 16,
    minHeight: 16,
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: themes.light.tokens['common-red'],
  }),
  Count: text({ fontSize: 11, lineHeight: 14, fontWeight: '500', color: tokens['common-text-white'] }),
  Dot: view({ width: 8, height: 8, borderRadius: 4, backgroundColor: tokens['common-red'] }),
}))

/** The way to all requests. */
export function PendingSubtitle({ text, redNum, isDot, isUIV7, onPress }: Props) {
  const { tokens } = useTheme()
  // A null count is not known yet and 0 means nothing new: both draw no mark.
  const hasNew = redNum !== null && redNum >= 1
  return (
    <Row hitSlop={12} onPress={useTapOnce(onPress)}>
      <Label isUIV7={isUIV7}>{text}</Label>
      {hasNew && isDot ? <Dot /> : null}
      {hasNew && !isDot ? (
        <Pill>
          <Count>{redNum}</Count>
        </Pill>
      ) : null}
      <IconPicture kind="right" size={10} color={tokens['common-tertiary']} />
    </Row>
  )
}
