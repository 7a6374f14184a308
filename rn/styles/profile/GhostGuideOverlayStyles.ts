import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** A guide with one action, over pale cards that hint at what will stand there. */
export const GhostGuideOverlayStyles = makeParts(() => ({
  Container: view({ minHeight: 560, backgroundColor: color.gray_000 }),
  PlaceholderBody: view({ padding: 12, gap: 10 }),
  CardGhost: view({ height: 110, borderRadius: 8, backgroundColor: color.gray_100 }),
  Overlay: view({
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.62)',
  }),
  CenterCard: view({ alignItems: 'center' }),
  Illustration: image({ width: 110, height: 86, marginBottom: 12 }),
  GuideText: text({ fontSize: 14, lineHeight: 20, textAlign: 'center', color: color.gray_900 }),
  ActionButton: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: 128,
    height: 44,
    marginTop: 20,
    borderRadius: 22,
    backgroundColor: '#1963ff',
  }),
  ActionText: text({ fontSize: 14, fontWeight: '600', color: color.gray_000 }),
}))
