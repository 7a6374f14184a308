/*
 * Holds the styled parts of the card, built from the theme's tokens and from whether the theme is
 * dark. The faces, the ground picture and the button are placed absolutely, so the sizes and
 * margins of the other parts have to leave room for them.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, netImage, text, touchable, view } from '@/components/parts/Part'
import { cardInset } from '@/page/post/cardInset'

/** Of the card of those whom many in a circle listen to. */
export const KolEntryParts = makeParts((tokens, isDark) => {
  // Shared by both kinds of face, so that they line up. A step of 24 at a width of 32 lays each
  // face 8 over the one before: place 0 covers 0 to 32, place 1 begins at 24. The border in the
  // card's colour parts them.
  const face = {
    position: 'absolute',
    top: 16,
    width: 32,
    height: 32,
    borderRadius: 16,
    borderWidth: 2.5,
    borderColor: tokens['bg-card'],
  } as const
  // Faces take no height in the flow. They end at 16 + 32 = 48 below the title, and the margin of
  // 60 on `BottomContainer` leaves 12 between them and the names.
  return {
    Container: touchable({
      height: 166,
      paddingTop: 24,
      paddingHorizontal: cardInset,
      backgroundColor: tokens['bg-card'],
    }),
    BackLogo: image({ position: 'absolute', top: 23, right: 0, width: 90.5, height: 95.5 }),
    Title: view({ flexDirection: 'row', alignItems: 'center', height: 28 }),
    TitleLogo: image({ width: 37.5, height: 28, marginRight: 12 }),
    TitleText: text({ flexShrink: 1, fontSize: 16, fontWeight: '500', color: tokens['common-primary'] }),
    /** Each over the one before it. */
    Avatar: netImage(face, { place: (place: number) => ({ left: 24 * place }) }),
    AvatarLogo: image(face, { place: (place: number) => ({ left: 24 * place }) }),
    BottomContainer: view({ flexDirection: 'row', justifyContent: 'space-between', gap: 12, marginTop: 60 }),
    KolName: text({ flexShrink: 1, overflow: 'hidden', fontSize: 13, lineHeight: 18, color: tokens['common-link'] }),
    KolDesc: text({ flexShrink: 0, maxWidth: '60%', fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
    ListButton: view({
      position: 'absolute',
      top: 66,
      right: cardInset,
      zIndex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      width: 92,
      height: 36,
      borderRadius: 22,
      backgroundColor: isDark ? tokens['common-disabled'] : '#383A4C',
    }),
    ListButtonText: text({ fontSize: 14, fontWeight: '500', color: tokens['common-text-white'] }),
  }
})
