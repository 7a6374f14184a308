/*
 * Draws a touchable row with a plus, the typed name, a fixed caption and an arrow. It keeps no
 * state and sends nothing itself: a tap goes to the caller's onPress, which decides whether a name
 * may be created.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

/**
 * Only the name may shrink, so a long one is cut to a line while the caption stays whole. The
 * caption grows, which pushes the arrow to the right edge.
 */
const { Row, Keyword, Words } = makeParts((tokens, isDark) => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', height: 55, paddingHorizontal: 20 }),
  Keyword: text({
    flexShrink: 1,
    marginHorizontal: 8,
    fontSize: 15,
    color: isDark ? tokens['common-blue'] : '#0052FF',
  }),
  Words: text({ flexGrow: 1, fontSize: 15, color: isDark ? tokens['common-secondary'] : '#999999' }),
}))

/** Offers to submit what was typed as a name of its own. */
export function CreateEntryRow({ keyword, onPress }: { keyword: string; onPress: () => void }) {
  const { tokens, isDark } = useTheme()
  return (
    <Row activeOpacity={0.6} accessibilityRole="button" onPress={onPress}>
      <IconPicture kind="plus" size={14} color={isDark ? tokens['common-blue'] : '#0052FF'} />
      <Keyword numberOfLines={1}>{keyword}</Keyword>
      <Words numberOfLines={1}>创建这个词条</Words>
      <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
    </Row>
  )
}
