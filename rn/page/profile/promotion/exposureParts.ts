import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, view } from '@/components/parts/Part'
import { circle } from '@/components/scale/design750'

/** What the offers to be seen by more people are drawn with. */
export const { ExposureCnt, ExposureNumber, Avatar, Name, ExposureButton, ExposureText, ExposureTip, ColorBlock } =
  makeParts((tokens, isDark) => ({
    ExposureCnt: text({
      position: 'absolute',
      bottom: 20,
      height: 22,
      fontSize: 16,
      fontWeight: 'bold',
      textAlign: 'center',
      color: isDark ? tokens['common-primary'] : '#3d3d3d',
    }),
    ExposureNumber: text({ fontSize: 18, fontWeight: '700', color: tokens['common-blue'] }),
    Avatar: netImage(circle(76)),
    Name: text({
      position: 'absolute',
      bottom: -44,
      width: 60,
      fontSize: 20,
      fontWeight: '500',
      textAlign: 'center',
      color: tokens['common-primary'],
    }),
    ExposureButton: view({
      alignItems: 'center',
      justifyContent: 'center',
      width: 200,
      height: 44,
      borderRadius: 20,
      backgroundColor: tokens['tag-gray-bg'],
    }),
    ExposureText: text({ fontSize: 14, fontWeight: '500', color: '#59b0f7' }),
    ExposureTip: text({ marginTop: 8, fontSize: 12, color: tokens['common-secondary'] }),
    ColorBlock: view({ width: 9, height: 9, borderRadius: 4.5, backgroundColor: tokens['common-blue'] }),
  }))
