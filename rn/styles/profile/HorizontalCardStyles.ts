/*
 * Gives the parts of a horizontal strip in which the touch area and the picture share one size.
 * The caller passes each card's right margin through margin_right, so the spacing is not fixed
 * here. A subtitle can be split into segments, and one with an empty colour falls back to
 * gray_700.
 */
import { ImageBackground } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, touchable, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** Between two cards of the strip. */
export const CARD_GAP_SIZE = 8

/**
 * The padding of 12 leaves 40 of the height, enough for a title line of 20 and a subtitle line of
 * 16.
 */
const card = { width: 140, height: 64 }

/** A strip of small cards on pictures, each with a title and a line about it. */
export const HorizontalCardStyles = makeParts(() => ({
  Container: view({ paddingVertical: 12, backgroundColor: color.gray_000 }),
  CardTouchable: touchable(card, { margin_right: (marginRight: number) => ({ marginRight }) }),
  CardBackground: part(ImageBackground, {
    ...card,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: color.gray_000,
  }),
  CardContent: view({ padding: 12 }),
  TitleRow: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }),
  Title: text({ flex: 1, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: color.gray_900 }),
  ArrowIcon: image({ width: 12, height: 12 }),
  SubtitleText: text({ fontSize: 12, lineHeight: 16, color: color.gray_700 }),
  SubtitleSegment: text({ color: color.gray_700 }, { text_color: (own: string) => ({ color: own || color.gray_700 }) }),
}))
