import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

/** A column of categories beside their content. */
export const SideCategoryParts = makeParts(tokens => ({
  Content: view({ flex: 1, flexDirection: 'row' }),
  TabContainer: view({ backgroundColor: tokens['bg-page'] }),
  TabItem: touchable(
    { flexDirection: 'row', alignItems: 'center', width: 88, height: 48, paddingLeft: 16 },
    { isSelect: { backgroundColor: tokens['bg-card'] } },
  ),
  TabName: text(
    { fontFamily: 'PingFangSC-Regular', fontSize: 14, fontWeight: '400', color: tokens['common-secondary'] },
    { isSelect: { fontFamily: 'PingFangSC-Medium', fontWeight: 'bold', color: tokens['common-primary'] } },
  ),
  /** Of a category without content. */
  Empty: view({ flex: 1, alignItems: 'center', marginTop: 173 }),
  EmptyText: text({ marginTop: 30, fontSize: 13, color: tokens['common-tertiary'] }),
}))
