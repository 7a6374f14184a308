/*
 * Draws a title over a box that shows the chosen value, or the holder while there is none. The row
 * neither opens a list nor checks anything itself: a press is handed to `clickItem`, and the owner
 * says when the mark for a missing answer appears.
 */
import type { ComponentProps } from 'react'
import { Animated } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { nameWith } from '@/core/util/nameWith'
import { useTapOnce } from '@/core/util/useTapOnce'

interface Props {
  title: string
  /** Stands where there is no value. */
  holder: string
  value?: string
  /**
   * Shows the mark whatever `value` is; the caller has to compare, as `RequiredRow` does.
   */
  showErrorTip?: boolean
  /** Points down, where a list opens. */
  miniIcon?: boolean
  clickItem?: () => void
  /** The owner may move the row. */
  style?: ComponentProps<typeof Animated.View>['style']
}

/**
 * The 102 is made up of the title's 18, the 8 below it, the box's 52 and the 24 under the whole
 * row. A change to one of these moves the places that such a page scrolls to.
 */
const { Line, Title, Missing, Box, Value } = makeParts((tokens, isDark) => ({
  Line: view({ flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 8 }),
  /** A page that scrolls to a row counts on 102 from one to the next. */
  Title: text({ fontSize: 15, lineHeight: 18, fontWeight: 'bold', color: tokens['common-secondary'] }),
  Missing: text({ fontSize: 15, lineHeight: 18, color: tokens['common-red'] }),
  Box: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    height: 52,
    paddingHorizontal: 16,
    borderRadius: 6,
    backgroundColor: isDark ? tokens['common-blue-bg'] : 'rgba(230, 236, 255, 0.4)',
  }),
  Value: text(
    { flex: 1, fontSize: 18, color: tokens['common-tertiary'] },
    { filled: { color: tokens['common-primary'] } },
  ),
}))

/** A question over a box that opens its answers. */
export function FormPickRow({ title, holder, value, showErrorTip, miniIcon, clickItem, style }: Props) {
  const { tokens } = useTheme()
  const press = useTapOnce(() => clickItem?.())
  // The owner's style comes after the margin and can override it, which also changes the row's
  // height of 102. An empty string counts as no value, both in the box and in its label.
  return (
    <Animated.View style={[{ marginBottom: 24 }, style]}>
      <Line>
        <Title>{title}</Title>
        {showErrorTip ? <Missing>*必填</Missing> : null}
      </Line>
      <Box activeOpacity={1} onPress={press} accessibilityLabel={nameWith(title, value || holder)}>
        <Value numberOfLines={1} filled={Boolean(value)}>
          {value || holder}
        </Value>
        {miniIcon ? (
          <IconPicture kind="down" width={10} height={10} color={tokens['common-tertiary']} />
        ) : (
          <IconPicture kind="right" size={16} color={tokens['common-tertiary']} />
        )}
      </Box>
    </Animated.View>
  )
}
