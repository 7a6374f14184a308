/*
 * Draws the rows for a typed word and hands the tapped name to `onAdd`. The word itself gets a
 * first row only when it is not empty and `names` lacks exactly that string. Commas are replaced
 * for drawing alone, so `onAdd` still gets the name as it came. Nothing is kept here: word, names
 * and the effect of a tap all come from the parent.
 */
import { ScrollView } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { KeywordHighlightText } from '@/components/text/KeywordHighlightText'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  keyword: string
  /**
   * Names must differ, as each is the key of its row.
   */
  names: readonly string[]
  onAdd: (name: string) => void
}

const { Row, AddText } = makeParts(tokens => ({
  Row: touchable({
    justifyContent: 'center',
    height: 46,
    marginHorizontal: 20,
    borderBottomWidth: 0.5,
    borderBottomColor: tokens['common-border'],
  }),
  AddText: text({ fontSize: 15, color: tokens['common-blue'] }),
}))

/** Stands for a comma: what lies around it is no keyword. */
const unseen = '\u200b'
/**
 * Kept outside the component, so that each render passes the same object.
 */
const nameStyle = { fontSize: 15 }

/** What was found for a word, and the word itself where it is none of that. */
export function TagKeywords({ keyword, names, onAdd }: Props) {
  const { tokens } = useTheme()
  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      {keyword && !names.includes(keyword) ? (
        <Row accessibilityRole="button" onPress={() => onAdd(keyword)}>
          <AddText numberOfLines={1}>{`添加“${keyword}”`}</AddText>
        </Row>
      ) : null}
      {names.map(name => (
        <Row key={name} accessibilityRole="button" onPress={() => onAdd(name)}>
          <KeywordHighlightText
            numberOfLines={1}
            text={name.replaceAll(',', unseen)}
            keywords={keyword}
            ignoreCase={false}
            highlightColor={tokens['common-red']}
            style={nameStyle}
          />
        </Row>
      ))}
    </ScrollView>
  )
}
