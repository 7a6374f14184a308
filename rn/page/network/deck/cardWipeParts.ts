import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

/** The block that stands in the place of a card to wipe. */
export const cardWipeParts = makeParts((tokens, isDark) => ({
  Content: view({
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 32,
    borderRadius: 16,
    backgroundColor: tokens['bg-card'],
  }),
  CayiCaText: text({
    marginVertical: 6,
    fontSize: 18,
    lineHeight: 24,
    fontFamily: 'PingFangSC-Medium',
    fontWeight: 'bold',
    color: tokens['common-primary'],
  }),
  CayiCaDescription: text({
    marginBottom: 21,
    fontSize: 15,
    lineHeight: 21,
    textAlign: 'center',
    color: tokens['common-tertiary'],
  }),
  CayiCaBtn: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: 200,
    height: 44,
    borderRadius: 22,
    backgroundColor: isDark ? tokens['common-main'] : '#383A4C',
  }),
  CayiCaBtnText: text({ fontSize: 14, fontWeight: 'bold', color: '#FFFFFF' }),
}))
