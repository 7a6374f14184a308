import { makeParts } from '@/components/parts/makeParts'
import { netImage, text } from '@/components/parts/Part'

/** The sign, the name and the second line of a job or of studies. */
export const { ExpLogo, ExpTitle, ExpSubTitle } = makeParts(tokens => ({
  ExpLogo: netImage({ width: 44, height: 44, marginRight: 12, borderRadius: 8 }),
  ExpTitle: text({ fontSize: 16, lineHeight: 22, fontWeight: '600', color: tokens['common-primary'] }),
  ExpSubTitle: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))
