import { Dimensions, ImageBackground } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, view } from '@/components/parts/Part'
import { deviceW, dpr } from '@/components/scale/base375'
import { color } from '@/components/theme/palette'

const screenPixels = Dimensions.get('screen').height * dpr

const words = { lineHeight: 22, color: color.gray_900 }

/** A page under a wide picture: white cards that explain, pictures, and a sample in its lower part. */
export const HeaderSamplePageStyles = makeParts(() => ({
  HeaderBg: part(ImageBackground, { position: 'absolute', top: 0, width: deviceW, height: (deviceW * 91) / 178 }),
  Card: view({ marginHorizontal: 16, marginBottom: 12, padding: 16, borderRadius: 8, backgroundColor: color.gray_000 }),
  Title: text({ ...words, marginBottom: 8, textAlign: 'center', fontSize: 16, fontWeight: '600' }),
  Description: text({ ...words, textAlign: 'center', fontSize: 14 }),
  BlueTxt: text({ color: color.blue_500 }),
  // Without the height a picture of the app would keep its own.
  TitleImage: image({ width: '100%', height: 'auto', aspectRatio: 93 / 49 }),
  ContentImage: image({ width: '100%', height: 'auto' }, { aspectRatio: (aspectRatio: number) => ({ aspectRatio }) }),
  // In pixels of the screen, taken as points: the sharper the screen, the lower it begins.
  SampleWrap: view({ position: 'absolute', top: 0.065 * screenPixels, bottom: 0, width: '100%' }),
  Message: text({ ...words, textAlign: 'center', fontSize: 15 }),
}))
