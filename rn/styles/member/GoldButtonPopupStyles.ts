import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** What a popup holds: a title drawn as a picture, an illustration, and a dark button with golden text. */
export const GoldButtonPopupStyles = makeParts(() => ({
  Main: view({ position: 'relative', alignItems: 'center', paddingHorizontal: 20, paddingTop: 40, paddingBottom: 24 }),
  CloseIcon: image({ position: 'absolute', top: 16, right: 16, width: 12, height: 12 }),
  Title: image({ width: 237, height: 33 }),
  Subtitle: text({
    marginTop: 8,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: '400',
    textAlign: 'center',
    color: color.gray_900,
  }),
  ContentIMG: image({ width: 258, height: 240, marginVertical: 16 }),
  BtnWrapper: view({ flexDirection: 'row', alignSelf: 'stretch' }),
  Btn: touchable({
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
    borderRadius: 25,
    backgroundColor: '#363A42',
  }),
  BtnText: text({ fontSize: 14, lineHeight: 20, color: '#EECC99' }),
}))
