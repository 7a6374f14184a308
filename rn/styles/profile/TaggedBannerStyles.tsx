/*
 * Puts a tag, centred and 120 from the top, over a banner, with a teal band behind its text that
 * fades at both sides.
 */
import { StyleSheet, type ViewProps } from 'react-native'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/**
 * One hue at four strengths, matched by position with the stops below, so both lists must keep the
 * same length.
 */
const teal = [0, 0.4, 0.4, 0].map(alpha => `rgba(107, 232, 211, ${alpha})`)
/**
 * On a tag 200 wide the colour rises until 50, holds until 152 and fades out by 200.
 */
const stops = [0, 0.25, 0.76, 1]
const left = { x: 0, y: 0.5 }
const right = { x: 1, y: 0.5 }

/**
 * The fixed gradient values follow the spread, so passed props such as style get through but
 * cannot replace them.
 */
const TealBand = (props: ViewProps) => (
  <AngleGradient {...props} colors={teal} locations={stops} start={left} end={right} />
)

/** A banner with a tag over its picture. */
export const TaggedBannerStyles = makeParts(() => ({
  Container: view({ backgroundColor: color.gray_000 }),
  BannerWrapper: view(
    { width: '100%', overflow: 'hidden' },
    {
      dimmed: { opacity: 0.6 },
      // Without one it is as high as its picture.
      viewportHeight: (height: number) => (height > 0 ? { height } : {}),
    },
  ),
  BannerImage: image({ width: '100%' }),
  FooterTagWrap: view({
    position: 'absolute',
    top: 120,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    minWidth: 154,
    maxWidth: '100%',
    height: 18,
    paddingHorizontal: 24,
    borderRadius: 9,
    overflow: 'hidden',
  }),
  FooterTagGradient: part(TealBand, StyleSheet.absoluteFill),
  FooterTagText: text({ fontSize: 12, fontWeight: '600', color: '#40446d' }),
}))
