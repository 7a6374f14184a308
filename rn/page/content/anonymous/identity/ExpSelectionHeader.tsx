/*
 * Heads the label chooser in one of two forms. If there are labels to select, it shows a title and
 * how many may be shown; if there are none, it says so and offers a button towards the profile,
 * where they can be added. The kind picks the words, and only the length of the list picks the
 * form.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import type { ExpKind } from '@/page/content/anonymous/identity/saveIdentity'
import type { IdentityExpItem } from '@/page/record/gossip/IdentityExpItem'
import { styles } from '@/styles/content/BaseButtonStyles'

interface Props {
  type: ExpKind
  selectionList: readonly IdentityExpItem[]
  handleGoToProfile: () => void
}

/**
 * Also the toast when the chooser is full. The numbers are plain words here, while the limit that
 * counts is the chooser's selectionNumberLimit, so both have to change together.
 */
export const limitTexts = { work: '最多展示4个标签', edu: '最多展示一段教育标签' }
const none = { work: '您没有可选择的职业标签', edu: '您没有可选择的教育标签' }
const add = { work: '添加工作经历', edu: '添加教育经历' }

/**
 * In Add the margin stands after the shared button style, so it wins over one set there.
 */
const { Header, Title, Limit, Add, AddText } = makeParts(tokens => ({
  Header: view({ alignItems: 'center', paddingTop: 8, paddingBottom: 20, paddingHorizontal: 16 }),
  Title: text({ fontSize: 17, fontWeight: '600', textAlign: 'center', color: tokens['common-primary'] }),
  Limit: text({ marginTop: 6, fontSize: 13, color: tokens['common-secondary'] }),
  Add: touchable({ ...styles.baseButton, marginTop: 40 }),
  AddText: text(styles.buttonText),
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
      <Add onPress={handleGoToProfile}>
        <AddText>{add[type]}</AddText>
      </Add>
    </Header>
  )
}
