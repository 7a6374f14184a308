import { makeParts } from '@/components/parts/makeParts'
import { image, scrollRow, text, touchable, view } from '@/components/parts/Part'

/** A company, and a row of what members say of it. */
export const companyContentParts = makeParts((tokens, isDark) => ({
  Wrap: touchable({ paddingTop: 28, paddingBottom: 23 }),
  CompanyInfo: view({ flexDirection: 'row', alignItems: 'center', marginHorizontal: 20, marginBottom: 16 }),
  CompanyIcon: view({ width: 28, height: 28, marginRight: 8, borderRadius: 4, overflow: 'hidden' }),
  CompanyName: text({
    flex: 1,
    fontSize: 16,
    fontWeight: '500',
    color: isDark ? tokens['common-primary'] : '#222222',
  }),
  ScrollContainer: scrollRow({ paddingLeft: 20 }),
  CardContainer: touchable({
    width: 256,
    height: 135,
    marginRight: 11,
    paddingTop: 16,
    paddingHorizontal: 16,
    paddingBottom: 20,
    borderRadius: 6,
    backgroundColor: isDark ? tokens['tag-gray-bg'] : '#f8f8fa',
  }),
  UserContent: view({ flexDirection: 'row', alignItems: 'center', marginBottom: 15 }),
  IdIcon: image({ width: 16, height: 16 }),
  Id: text({ marginLeft: 4, fontSize: 13, color: isDark ? tokens['common-secondary'] : '#999eaa' }),
  Content: view({ flex: 1 }),
  MoreIcon: touchable({ alignSelf: 'center', marginLeft: 11, marginRight: 50 }),
}))
