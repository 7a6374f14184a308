/*
 * Draws one tag as a rounded chip and lends its parts and its blue ground to the other chips. A
 * new tag gets the blue ground and a label; any other shows its likes after the name, if it has
 * some. The theme and the skin together settle the colours.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { getSkinTextColor } from '@/page/person/skins'

export interface ProfileTag {
  tag: string
  like_cnt?: number
  /** The viewer likes it. */
  my_like?: boolean | number
  /**
   * Only exactly 1 makes the tag new, and then its likes are not drawn, even if there are some.
   */
  is_new?: number
}

interface Props {
  tag: ProfileTag
  skinName?: string
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/**
 * A function among the variants gets the value of the prop of that name, so `bg_color` replaces
 * the grey ground with the colour handed in.
 */
export const { TagWrapper, Main, Txt, NewLabel, NewTxt } = makeParts((tokens, isDark) => ({
  TagWrapper: view({ alignItems: 'flex-start', padding: 6 }),
  Main: view(
    {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: 28,
      paddingHorizontal: 16,
      borderRadius: 14,
      backgroundColor: tokens['tag-gray-bg'],
    },
    { bg_color: (backgroundColor: string) => ({ backgroundColor }) },
  ),
  Txt: text(
    { flexShrink: 1, fontFamily: 'PingFangSC-Regular', fontSize: 12, color: tokens['common-primary'] },
    { color: (color: string) => ({ color }) },
  ),
  NewLabel: view({
    marginLeft: 4,
    paddingHorizontal: 3,
    borderRadius: 4,
    backgroundColor: 'rgba(25, 99, 255, 0.2)',
  }),
  NewTxt: text({ fontSize: 10, fontWeight: 'bold', color: isDark ? tokens['common-blue'] : '#1963FF' }),
}))

/** The ground of tags that stand out. */
export function useBlueGround() {
  const { isDark, tokens } = useTheme()
  return isDark ? tokens['common-blue-bg'] : '#EBF1FF'
}

/** A tag of a member, with how many like it. */
export function ProfileTagChip({ tag: { tag, like_cnt, my_like, is_new }, skinName, onPress, style }: Props) {
  const { tokens, isDark } = useTheme()
  const blue = useBlueGround()
  const countColor = isDark ? tokens['common-secondary'] : '#909296'
  // Undefined unless the viewer likes the tag; the count then falls back to `countColor`.
  const liked = my_like ? getSkinTextColor(skinName, isDark) : undefined
  const chip =
    is_new === 1 ? (
      <Main bg_color={blue} style={style}>
        <Txt numberOfLines={1}>{tag}</Txt>
        <NewLabel>
          <NewTxt>新</NewTxt>
        </NewLabel>
      </Main>
    ) : (
      <Main style={style}>
        <Txt numberOfLines={1} color={liked}>
          {tag}
        </Txt>
        {like_cnt ? <Txt color={liked ?? countColor} style={whole}>{` · ${like_cnt}`}</Txt> : null}
      </Main>
    )
  // Without a handler the chip is returned bare, with no touchable around it.
  return onPress ? (
    <KTTouchableOpacity activeOpacity={1} onPress={onPress}>
      {chip}
    </KTTouchableOpacity>
  ) : (
    chip
  )
}

/**
 * Keeps the count readable in a narrow chip: the name beside it may shrink and is cut to one line,
 * the count keeps its width.
 */
const whole = { flexShrink: 0 }
