/*
 * Draws a fixed one-line label of a gold picture and a promise, with colours that follow the
 * theme.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import gold from '@/resource/job/card/gold.png'

/**
 * The container is as wide as its content, up to the full width of its parent. Beyond that the
 * text shrinks and is cut to one line, while the picture keeps its 18 by 18.
 */
const { GoldenTagContainer, GoldenTagImage, GoldenTagText } = makeParts((tokens, isDark) => ({
  GoldenTagContainer: view({
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    maxWidth: '100%',
    height: 28,
    paddingLeft: 8,
    paddingRight: 12,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 4,
    borderBottomRightRadius: 4,
    borderBottomLeftRadius: 0,
    backgroundColor: isDark ? '#33291A' : '#FCF6ED',
  }),
  GoldenTagImage: image({ width: 18, height: 18 }),
  GoldenTagText: text({ flexShrink: 1, fontSize: 12, lineHeight: 17, color: tokens['vip-text'] }),
}))

/** What the platform promises of the jobs that it has picked. */
export const GoldenJobTag = () => (
  <GoldenTagContainer>
    <GoldenTagImage source={gold} resizeMode="contain" />
    <GoldenTagText numberOfLines={1}>平台精选职位，真实招聘，回复快</GoldenTagText>
  </GoldenTagContainer>
)
