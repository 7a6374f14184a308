/*
 * Puts a title over the income list, with a link to the wallet page that matches the chosen tab.
 * The address is built anew at each render, so the link follows `curTab`.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { AppConfig } from '@/core/config/AppConfig'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { LinkLabel } from '@/page/content/creator/widget/LinkLabel'

interface Props {
  /** 1: what activities have brought. */
  curTab?: number
}

const { Row, Title } = makeParts(tokens => ({
  Row: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Title: text({ fontSize: 16, fontWeight: 'bold', lineHeight: 22, color: tokens['common-primary'] }),
}))

/** Over a creator's income, with the way to the wallet that holds it. */
export function IncomeDetailTitleRow({ curTab }: Props) {
  const { react_id } = usePageContext()
  // Tab 1 ends in `my-wallet/activity`; any other value, also a missing one, ends in
  // `my-wallet/platform`. The slash before `n/` has to come from `AppConfig.node`.
  const wallet = `${AppConfig.node}n/platform/my-wallet/${curTab === 1 ? 'activity' : 'platform'}`
  return (
    <Row>
      <Title>收入明细</Title>
      <LinkLabel onPress={() => openSchemaThrottle(react_id, wallet)}>查看红包</LinkLabel>
    </Row>
  )
}
