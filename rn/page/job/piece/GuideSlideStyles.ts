import { ImageBackground } from 'react-native'
import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, view } from '@/components/parts/Part'

/** Of what is drawn out from the right edge. */
export const FirstGuideSlide = { position: 'absolute', right: 0 } as const

/** A curved ground with a word that runs down, one sign in each line. */
export const GuideSlideStyles = makeParts((tokens, isDark) => ({
  BackgroundOvalImage: part(
    ImageBackground,
    { flex: 1, justifyContent: 'center', height: 618, marginTop: BAR_HEIGHT },
    { width: (width: number) => ({ width }) },
  ),
  GuideTextView: view({ alignItems: 'center', width: 16, marginLeft: 24 }),
  GuideText: text({
    fontSize: 12,
    lineHeight: 16,
    textAlign: 'center',
    color: isDark ? tokens['common-secondary'] : '#383A4C',
  }),
  GuideIcon: image({ width: 10, height: 10, marginTop: 9 }),
}))
