import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'

/** A prompt: a wide picture under its title, and one button. */
export const ImagePromptStyles = makeParts(() => ({
  Main: view({ alignItems: 'center' }),
  Title: text({ fontSize: scaleSize(36), lineHeight: 22, textAlign: 'center', color: color.gray_900 }),
  SubTitle: text({
    marginTop: 8,
    fontSize: scaleSize(28),
    lineHeight: 18,
    textAlign: 'center',
    color: color.gray_700,
  }),
  Img: image({ width: '100%', height: scaleSize(290), marginVertical: 20 }),
  Btn: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(400),
    height: scaleSize(88),
    borderRadius: scaleSize(44),
    backgroundColor: '#1963FF',
  }),
  BtnText: text({ fontSize: scaleSize(28), color: color.gray_000 }),
}))
