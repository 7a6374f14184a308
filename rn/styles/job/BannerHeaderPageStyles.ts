/*
 * Gives a page the parts around a picture that it has to bring itself, since no part here holds
 * one. The page renders the picture first, and Content's margin of -36 then draws the next box up
 * over it. HeaderTitle is placed from the top of Wrapper, so the picture's height does not move
 * it.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

const fontFamily = 'PingFang SC'

/** A page whose content begins over the lower part of a picture with a title. */
export const BannerHeaderPageStyles = makeParts(() => ({
  Wrapper: view({ flex: 1, overflow: 'hidden', backgroundColor: color.gray_100 }),
  Content: view({ position: 'relative', alignItems: 'center', justifyContent: 'center', marginTop: -36 }),
  HeaderTitle: text({
    position: 'absolute',
    top: 60,
    left: 20,
    fontFamily,
    fontSize: 21,
    lineHeight: 26,
    fontWeight: '500',
    letterSpacing: 0,
    color: '#02227B',
  }),
  Bottom: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 30,
    marginBottom: 20,
  }),
  BottomText: text({ fontFamily, fontSize: 14, lineHeight: 20, fontWeight: '400', color: color.gray_700 }),
  BottomImage: image({ width: 12, height: 12, marginLeft: 4 }),
}))
