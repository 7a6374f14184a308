/*
 * Shows a fixed bar at the bottom of the page while owners preview their own profile. It depends
 * solely on `isPreview` from the basic answer, so it stays away until that has come.
 */
import { Image } from 'react-native'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { part, text } from '@/components/parts/Part'
import { square } from '@/components/scale/square'
import { isIphoneX } from '@/core/device/screen'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import eye from '@/resource/profile/header/eye.png'

/**
 * Phones with a home indicator get 25 instead of 15 below the words. `paddingBottom` overrides
 * `padding` for that side alone.
 */
const { Bar, Words } = makeParts(() => ({
  Bar: part(AngleGradient, {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 200,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    padding: 15,
    paddingBottom: isIphoneX() ? 25 : 15,
    opacity: 0.9,
    boxShadow: '0 0 10px rgba(0, 0, 0, 0.4)',
  }),
  Words: text({ fontSize: 13, color: '#FFFFFF' }),
}))

/** Reminds owners that they see their page as a visitor would. */
export function PreviewBar() {
  const { data } = useFetchBasic()
  if (!data?.isPreview) return null
  return (
    <Bar colors={['#4f5668', '#242b3a']} degree={90}>
      <Image source={eye} style={square(20)} />
      <Words>正在以访客视角浏览你的主页</Words>
    </Bar>
  )
}
