import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'

/** A line of text across the page, above or between people to discover. */
export const ExploreHeaderParts = makeParts((tokens, isDark) => ({
  Container: view(
    {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      width: '100%',
      height: vwv(84),
      backgroundColor: tokens['bg-card'],
    },
    { header: { height: vwv(116), backgroundColor: isDark ? tokens['bg-page'] : '#f4f5fa' } },
  ),
  TextContainer: text({ fontSize: vwv(26), color: tokens['common-secondary'] }),
}))

/** A picture with a button that leads to people to discover. */
export const ExploreBlockParts = makeParts((tokens, isDark) => ({
  ExploreContainer: view({ width: '100%', marginTop: 12 }),
  ExploreImage: image({ width: '100%', aspectRatio: 393 / 290 }),
  ButtonWrapper: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    width: 200,
    height: 44,
    marginTop: 24,
    marginBottom: 32,
    borderRadius: 22,
    backgroundColor: isDark ? tokens['common-main'] : '#1963ff',
  }),
  ButtonText: text({ fontSize: 14, fontWeight: 'bold', color: '#ffffff' }),
}))
