import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

const texts = { loading: '正在加载中', end: '已是最后一页', '': '' }

interface Props {
  /** Of the list's title above, which the text is not centred under. */
  titleHeight: number
  contentHeight: number
  pageStatus?: keyof typeof texts
}

const { Cap, Column, Line } = makeParts((tokens, isDark) => ({
  Cap: view({ width: 49, justifyContent: 'center' }),
  Column: view({ width: 13, marginLeft: 22, marginRight: 12 }),
  Line: text({ fontSize: 12, color: isDark ? tokens['common-primary'] : '#1C1E21' }),
}))

/** The end of a list that is scrolled to the side. Its text runs down. */
export const SideLoadMore = ({ titleHeight, contentHeight, pageStatus = '' }: Props) => (
  <Cap style={{ height: contentHeight }}>
    <Column style={{ marginTop: -titleHeight }}>
      <Line>{texts[pageStatus]}</Line>
    </Column>
  </Cap>
)
