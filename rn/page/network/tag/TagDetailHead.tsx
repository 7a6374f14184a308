/*
 * Draws the coloured head of a tag's page with the title and the number of people. Until a number
 * is known, or when it is 0, the second line holds a single space, so the line keeps its height
 * and the page below does not jump when the number comes.
 */
import type { ViewProps } from 'react-native'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { part, text } from '@/components/parts/Part'
import { STATUS_BAR_HEIGHT } from '@/components/theme/textStyles'
import { useTheme } from '@/components/theme/useTheme'
import { type NetworkTag, titleOf } from '@/page/network/tag/NetworkTag'

/**
 * A component of its own, because the colours depend on the theme and the hook can be called only
 * while drawing.
 */
const Ground = (props: ViewProps) => (
  <AngleGradient {...props} colors={useTheme().isDark ? ['#16307A', '#1D2B52'] : ['#1963FF', '#5B8DFF']} />
)

/**
 * The top padding keeps the title clear of the floating bar, which ends 44 below the status bar:
 * 56 leaves a gap of 12.
 */
const { Head, Title, Count } = makeParts(() => ({
  Head: part(Ground, { paddingTop: STATUS_BAR_HEIGHT + 56, paddingHorizontal: 16, paddingBottom: 20 }),
  Title: text({ fontSize: 22, lineHeight: 30, fontWeight: '600', color: 'white' }),
  Count: text({ marginTop: 4, fontSize: 13, lineHeight: 18, color: 'rgba(255, 255, 255, 0.8)' }),
}))

/** Names the tag, and says how many people it has. */
export const TagDetailHead = ({ tag, total }: { tag: NetworkTag; total?: number }) => (
  <Head>
    <Title accessibilityRole="header" numberOfLines={2}>
      {titleOf(tag)}
    </Title>
    <Count>{total ? `${total} 人和这个标签有关` : ' '}</Count>
  </Head>
)
