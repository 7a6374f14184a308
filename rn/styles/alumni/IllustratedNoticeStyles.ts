import { makeParts } from '@/components/parts/makeParts'
import { image, text } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** A picture, and under it what it says: a title and a description. */
export const IllustratedNoticeStyles = makeParts(() => ({
  StaticImage: image({ alignSelf: 'center', width: 252, height: 106 }),
  TitleUnderImage: text({
    marginTop: 20,
    textAlign: 'center',
    fontSize: 18,
    lineHeight: 25,
    fontWeight: '600',
    color: color.gray_900,
  }),
  DescriptionSub: text({ marginTop: 8, textAlign: 'center', fontSize: 15, lineHeight: 22, color: color.gray_600 }),
}))
