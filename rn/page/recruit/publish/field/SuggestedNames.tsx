/*
 * Shows suggested names as rows and reports the one pressed. Taps get through while the keyboard
 * is open; otherwise the first would only close it, and a page that hides the list along with the
 * keyboard would lose the choice.
 */
import { ScrollView } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { KeyboardSpacer } from '@/components/layout/KeyboardSpacer'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import type { NameSuggestion } from '@/page/recruit/publish/field/nameSuggestions'

interface Props {
  /**
   * The text serves as the key of a row, so two suggestions should not share one.
   */
  list: readonly NameSuggestion[]
  /**
   * Gets the whole suggestion, so that a page can use more than its text, such as the number of a
   * company.
   */
  onChoose: (suggestion: NameSuggestion) => void
}

const { Row, Name } = makeParts(tokens => ({
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 52,
    paddingHorizontal: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Name: text({ flex: 1, fontSize: 15, lineHeight: 22, color: tokens['common-primary'] }),
}))

/** Names to choose from while one is typed. */
export const SuggestedNames = ({ list, onChoose }: Props) => (
  <ScrollView keyboardShouldPersistTaps="always">
    {list.map(suggestion => (
      <Row key={suggestion.text} accessibilityRole="button" onPress={() => onChoose(suggestion)}>
        {suggestion.avatar ? <Avatar uri={suggestion.avatar} size={28} shape="square" /> : null}
        <Name numberOfLines={1} ellipsizeMode="tail">
          {suggestion.text}
        </Name>
      </Row>
    ))}
    <KeyboardSpacer />
  </ScrollView>
)
