import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { deviceW } from '@/components/scale/base375'

/** A title, and below it a line that leads on. */
export const SubTitleHeaderStyles = makeParts(tokens => ({
  Container: view({ flex: 1, marginTop: 8 }),
  HeaderWrapper: view({}),
  Title: text({ fontSize: 17, fontWeight: '500', color: tokens['common-primary'] }),
  SubWrapper: touchable({ flexDirection: 'row', alignItems: 'center', marginTop: 12, marginBottom: 16 }),
  SubTitleWrapper: view({ flex: 1, flexDirection: 'row', alignItems: 'center' }),
  SubTitle: text({ maxWidth: deviceW - 70, fontSize: 15, color: tokens['common-secondary'] }),
  SubTitleIcon: image({ width: 16, height: 16, marginLeft: 8 }),
}))
