/*
 * Builds the styled parts of which a longer text is put together, coloured by the tokens of the
 * theme. Links differ from plain words by the `isLink` variant alone.
 */
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, view } from '@/components/parts/Part'
import { determineIosFontWeight500 } from '@/components/scale/design750'

/** A part of a longer text: a title, words, a picture. */
export const ContentItemStyles = makeParts(tokens => ({
  ItemContainer: view({ flexDirection: 'column', marginBottom: 32, paddingHorizontal: 16 }),
  TitleText: text({
    fontSize: 15,
    fontWeight: determineIosFontWeight500(),
    lineHeight: 20,
    color: tokens['common-primary'],
  }),
  ContentTextView: text({ marginTop: 14, marginBottom: 9 }),
  ContentText: text(
    { fontSize: 15, fontWeight: 'normal', lineHeight: 20, color: tokens['common-primary'] },
    { isLink: { color: tokens['common-link'] } },
  ),
  ContentImgView: view({ alignItems: 'center', width: '100%' }),
  ResponsiveImage: netImage(
    {},
    {
      // The base style is empty, and React Native knows no size for a picture from the net: the
      // caller has to give both measures.
      width: (width: number) => ({ width }),
      height: (height: number) => ({ height }),
      hasBottomMargin: { marginBottom: 16 },
    },
  ),
}))
