/*
 * Shows a fixed heading and, below it, a line saying that a tap on 「感兴趣」 applies directly. It
 * takes no props.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { determineIosFontWeight500 } from '@/components/scale/design750'

/**
 * The title is given the role of a header, which screen readers can announce.
 */
const { Lines, Title, Words } = makeParts(tokens => ({
  Lines: view({}),
  Title: text({
    fontSize: 21,
    fontWeight: determineIosFontWeight500(),
    lineHeight: 30,
    color: tokens['common-primary'],
  }),
  Words: text({ fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
}))

/** Stands above jobs that the system has picked. */
export const RecommendHint = () => (
  <Lines>
    <Title accessibilityRole="header">为你挑选出更多合适机会</Title>
    <Words>系统推荐，点击「感兴趣」直接投递</Words>
  </Lines>
)
