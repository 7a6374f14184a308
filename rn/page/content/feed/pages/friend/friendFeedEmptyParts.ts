/*
 * Holds the styled pieces that the empty views of the friends' feed share, so a change here shows
 * in each of them.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, scrollView, text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/**
 * The text colours come from the theme tokens, while the picture and font sizes go through
 * scaleSize.
 */
export const friendFeedEmptyParts = makeParts(tokens => ({
  Container: scrollView({ flex: 1, width: '100%' }),
  Content: view({}),
  EmptyBanner: view({ alignItems: 'center', paddingHorizontal: 32 }),
  BannerIcon: image({ width: scaleSize(320), height: scaleSize(320) }),
  BannerTipText: text({
    fontSize: scaleSize(36),
    lineHeight: 26,
    fontWeight: '500',
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  RecommendView: view({ alignItems: 'center', gap: 16, marginTop: scaleSize(74) }),
  RecommendViewTitle: text({ fontSize: scaleSize(32), color: tokens['common-secondary'] }),
}))
