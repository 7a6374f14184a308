import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { ExpKind } from '@/page/content/anonymous/identity/saveIdentity'
import type { IdentityExpItem } from '@/page/record/gossip/IdentityExpItem'

interface Props {
  type: ExpKind
  selectionList: readonly IdentityExpItem[]
  handleGoToProfile: () => void
}

export const limitTexts = { work: '最多展示4个标签', edu: '最多展示一段教育标签' }
const none = { work: '您没有可选择的职业标签', edu: '您没有可选择的教育标签' }
const add = { work: '添加工作经历', edu: '添加教育经历' }

const { Header, Title, Limit, Add } = makeParts(tokens => ({
  Header: view({ alignItems: 'center', paddingTop: 8, paddingBottom: 20, paddingHorizontal: 16 }),
  Title: text({ fontSize: 17, fontWeight: '600', textAlign: 'center', color: tokens['common-primary'] }),
  Limit: text({ marginTop: 6, fontSize: 13, color: tokens['common-secondary'] }),
  Add: view({ alignSelf: 'stretch', marginTop: 24, marginHorizontal: 16 }),
}))

export function ExpSelectionHeader({ type, selectionList, handleGoToProfile }: Props) {
  if (selectionList.length > 0)
    return (
      <Header>
        <Title accessibilityRole="header">选择展示在社区个人主页的信息</Title>
        <Limit>{limitTexts[type]}</Limit>
      </Header>
    )
  return (
    <Header>
      <Title accessibilityRole="header">{none[type]}</Title>
      <Add>
        <Button type="button_xl_block_blue_round" onClick={handleGoToProfile}>
          {add[type]}
        </Button>
      </Add>
    </Header>
  )
}
