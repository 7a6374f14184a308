/*
 * Lists the tags found for a keyword, with a row on top that adds the keyword itself unless a name
 * equals it exactly. Case counts: for "java", a found "Java" still leaves that row. It calls
 * `onAdd` without a name, so the caller has to know the keyword.
 */
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable } from '@/components/parts/Part'
import { KeywordHighlightText } from '@/components/text/KeywordHighlightText'

interface Props {
  keyword: string
  /**
   * They serve as the keys of the rows, so none may occur twice.
   */
  names: readonly string[]
  /** Without a name, the keyword itself. */
  onAdd: (name?: string) => void
}

const { List, Row, Add } = makeParts(tokens => ({
  List: scrollView({ flex: 1, paddingHorizontal: 16 }),
  Row: touchable({
    justifyContent: 'center',
    height: 48,
    borderBottomWidth: 0.5,
    borderColor: tokens['common-border'],
  }),
  Add: text({ fontSize: 15, color: tokens['common-blue'] }),
}))

/** The tags that a keyword finds, and the keyword itself where it is none of them. */
export const FoundTags = ({ keyword, names, onAdd }: Props) => (
  <List keyboardShouldPersistTaps="handled">
    {names.includes(keyword) ? null : (
      <Row accessibilityRole="button" onPress={() => onAdd()}>
        <Add numberOfLines={1}>{`添加“${keyword}”`}</Add>
      </Row>
    )}
    {names.map(name => (
      <Row key={name} accessibilityRole="button" onPress={() => onAdd(name)}>
        <KeywordHighlightText text={name} keywords={keyword} numberOfLines={1} style={nameStyle} />
      </Row>
    ))}
  </List>
)

const nameStyle = { fontSize: 15 }
