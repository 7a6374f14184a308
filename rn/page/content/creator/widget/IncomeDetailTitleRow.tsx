import { EntryArrow } from '@/components/layout/EntryArrow'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { AppConfig } from '@/core/config/AppConfig'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'

interface Props {
  /** 1: what activities have brought. */
  curTab?: number
}

const { Row, Title, Wallet, Label } = makeParts(tokens => ({
  Row: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Title: text({ fontSize: 16, fontWeight: 'bold', lineHeight: 22, color: tokens['common-primary'] }),
  Wallet: touchable({ flexDirection: 'row', alignItems: 'center' }),
  Label: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

const reach = { top: 12, bottom: 12, left: 12, right: 16 }

/** Over a creator's income, with the way to the wallet that holds it. */
export function IncomeDetailTitleRow({ curTab }: Props) {
  const { react_id } = usePageContext()
  const wallet = `${AppConfig.node}n/platform/my-wallet/${curTab === 1 ? 'activity' : 'platform'}`
  return (
    <Row>
      <Title>收入明细</Title>
      <Wallet activeOpacity={0.8} hitSlop={reach} onPress={() => openSchemaThrottle(react_id, wallet)}>
        <Label>查看红包</Label>
        <EntryArrow />
      </Wallet>
    </Row>
  )
}
