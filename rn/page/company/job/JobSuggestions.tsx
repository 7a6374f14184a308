/*
 * Lists what can be searched for while a title is being typed: first the text exactly as typed,
 * then the suggested titles. A tap on any row passes its plain title to onSearch.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  typed: string
  titles: readonly string[]
  onSearch: (title: string) => void
}

const { Ground, Row, Words } = makeParts(tokens => ({
  Ground: scrollView({ flex: 1, backgroundColor: tokens['bg-card'] }),
  Row: touchable({ flexDirection: 'row', alignItems: 'center', gap: 10, height: 48, marginHorizontal: 16 }),
  Words: text({ flex: 1, fontSize: 15, lineHeight: 21, color: tokens['common-primary'] }),
}))

/** While a title is typed: it can be searched for as it is, or completed. */
export function JobSuggestions({ typed, titles, onSearch }: Props) {
  const { tokens } = useTheme()
  // The words, not the title, are the row's key. If 测试 is typed and also suggested, the keys are
  // 搜索“测试” and 测试, so the two rows stay apart.
  const rows = [{ title: typed, words: `搜索“${typed}”` }, ...titles.map(title => ({ title, words: title }))]
  return (
    <Ground keyboardShouldPersistTaps="handled">
      {rows.map(({ title, words }) => (
        <Row key={words} onPress={() => onSearch(title)}>
          <IconPicture kind="search" size={16} color={tokens['common-tertiary']} />
          <Words numberOfLines={1}>{words}</Words>
        </Row>
      ))}
    </Ground>
  )
}
