import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { calcBarHeight } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'

const top = calcBarHeight() + 15

/** A page that tells one state, with a picture and a button under a bar of its own. */
export const IllustratedStatePageStyles = makeParts(() => ({
  Main: view({ flex: 1, paddingTop: top, backgroundColor: color.gray_100 }),
  Bar: view({ flexDirection: 'row', alignItems: 'center', height: 26, marginHorizontal: 18 }),
  Close: image({ width: 20, height: 20 }),
  // Over the bar, so that the title is centred whatever stands beside it.
  BarView: view({
    position: 'absolute',
    top,
    right: 60,
    left: 60,
    alignItems: 'center',
    justifyContent: 'center',
    height: 26,
  }),
  BarTitle: text({ fontSize: 18, color: '#1C1E21' }),
  Content: view({ alignItems: 'center', marginTop: 115 }),
  Bg: image({ width: 200, height: 220 }),
  Title: text({ marginTop: 16, fontSize: 16, color: color.gray_900 }),
  Desc: text({ marginTop: 8, marginHorizontal: 32, fontSize: 13, textAlign: 'center', color: color.gray_700 }),
  Button: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: 200,
    height: 44,
    marginTop: 32,
    borderRadius: 22,
    backgroundColor: '#1963FF',
  }),
  BtnText: text({ fontSize: 14, color: color.gray_000 }),
}))
