import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable } from '@/components/parts/Part'

/** A tall picture with its words, and a dark button well below. */
export const PicturePanelStyles = makeParts((tokens, isDark) => ({
  IMG: netImage({ alignSelf: 'center', width: 206, height: 303 }),
  Title: text({
    marginTop: 16,
    fontSize: 18,
    lineHeight: 26,
    fontWeight: '600',
    textAlign: 'center',
    color: isDark ? tokens['common-primary'] : '#15161f',
  }),
  Desc: text({
    marginTop: 8,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: isDark ? tokens['common-secondary'] : '#6e727a',
  }),
  Btn: touchable({
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 128,
    height: 44,
    marginTop: 40,
    borderRadius: 22,
    backgroundColor: '#383a4c',
  }),
  BtnText: text({ fontSize: 15, lineHeight: 21, color: '#fff' }),
}))
