import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** A picture as wide as the page with an illustration, some words and a button over its upper part. */
export const GradientButtonCardStyles = makeParts(() => ({
  Wrapper: view({ width: '100%' }),
  // Without the height a picture of the app would keep its own.
  BackgroundImage: image({ width: '100%', height: 'auto', aspectRatio: 393 / 620 }),
  ContentOverlay: view({ position: 'absolute', top: 0, right: 0, left: 0, alignItems: 'center', paddingTop: 48 }),
  Illustration: image({ width: 120, height: 120, marginBottom: 16 }),
  Description: view({ alignItems: 'center', marginHorizontal: 24 }),
  DescriptionLine: view({ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' }),
  DescriptionText: text({ flexShrink: 1, fontSize: 14, lineHeight: 20 }),
  ButtonLinearGradient: part(AngleGradient, {
    alignItems: 'center',
    justifyContent: 'center',
    width: 128,
    height: 44,
    marginTop: 24,
    borderRadius: 22,
  }),
  ButtonText: text({ fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: color.gray_000 }),
}))
