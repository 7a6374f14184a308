/*
 * Draws a titled row of company cards that scrolls sideways, or nothing when the list is empty.
 * Each card is an observer of its own and reads its company through watchRecord, so what it reads
 * there can redraw it without the rest of the row. A tap on the card opens that company's home,
 * while the follow button in it starts from the status in the record.
 */
import { observer } from 'mobx-react-lite'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable, view } from '@/components/parts/Part'
import { openRNPage } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { CompanyCardRecord } from '@/page/company/CompanyCardRecord'
import { DEFAULT_CLOGO } from '@/page/job/companyLogo'
import { CompanyFollowButton } from '@/page/network/CompanyFollowButton'

/**
 * A card of 112 with 12 of padding on both sides leaves 88 for the name, which is cut to one line.
 */
const { Block, Title, Row, Card, Name } = makeParts((tokens, isDark) => ({
  Block: view({ paddingBottom: 16 }),
  Title: text({
    paddingHorizontal: 16,
    fontSize: 14,
    fontWeight: '600',
    lineHeight: 20,
    color: tokens['common-primary'],
  }),
  Row: scrollView({ marginTop: 10 }),
  Card: touchable({
    alignItems: 'center',
    gap: 8,
    width: 112,
    padding: 12,
    borderRadius: 8,
    backgroundColor: isDark ? tokens['tag-gray-bg'] : tokens['bg-page'],
  }),
  Name: text({ fontSize: 13, lineHeight: 18, color: tokens['common-primary'] }),
}))

interface Props {
  /**
   * The webcid of a company is the React key of its card, so it has to be unique within the list.
   */
  companies: readonly CompanyCardRecord[]
  /** Over the company's own picture. */
  titleColor?: string
}

/** Once the member follows a company: others like it. */
export const CompaniesToFollow = ({ companies, titleColor: color }: Props) =>
  companies.length > 0 ? (
    <Block>
      <Title style={color && { color }}>关注了这家公司的人还关注</Title>
      <Row horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={inRow}>
        {companies.map(company => (
          <SmallCompany key={company.webcid} company={company} />
        ))}
      </Row>
    </Block>
  ) : null

const SmallCompany = observer(function SmallCompany({ company }: { company: CompanyCardRecord }) {
  const page = usePageContext()
  const { webcid, name, clogo, concern_status } = watchRecord(company)
  // CompanyIndex reads fr from its route and sends it with its pings, so this value tells there
  // that the visit began in this row.
  const open = useTapOnce(() => openRNPage(page, 'CompanyIndex', { webcid, fr: 'company_index_recommend' }))
  return (
    <Card accessibilityRole="none" activeOpacity={0.8} onPress={open}>
      <Avatar uri={clogo} errorUrl={DEFAULT_CLOGO} size={40} shape="square" border resizeMode="contain" />
      <Name accessibilityRole="link" numberOfLines={1}>
        {name}
      </Name>
      <CompanyFollowButton webcid={webcid} defaultValue={concern_status} />
    </Card>
  )
})

/**
 * Given to the content and not to the scroll view itself, so the side padding scrolls along and
 * cards can run up to the edge. Outside the component it stays one object for all renders.
 */
const inRow = { gap: 8, paddingHorizontal: 16 }
