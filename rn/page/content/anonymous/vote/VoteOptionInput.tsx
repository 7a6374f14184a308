/*
 * Draws one option of a vote as a text field, with a bin beside it where deleting is allowed. Text
 * and place come from the parent, and edits go back to it through callbacks. The place also gives
 * the field its name, so the names shift when an option above is deleted.
 */
import { TextInput } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { part, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { longestOption } from '@/page/content/anonymous/vote/voteDraft'

interface Props {
  /** From 1. */
  position: number
  value: string
  /**
   * Takes effect when the input mounts; turning it on later does not move the focus.
   */
  autoFocus: boolean
  onChange: (value: string) => void
  /** Missing while the vote needs every option that it has. */
  onDelete?: () => void
}

const { Row, Input, Delete } = makeParts(tokens => ({
  Row: view({
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    marginBottom: 12,
    paddingLeft: 12,
    borderRadius: 8,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Input: part(TextInput, {
    flex: 1,
    height: '100%',
    paddingVertical: 0,
    paddingRight: 12,
    fontSize: 15,
    color: tokens['common-primary'],
  }),
  Delete: touchable({ height: '100%', justifyContent: 'center', paddingHorizontal: 12 }),
}))

export function VoteOptionInput({ position, value, autoFocus, onChange, onDelete }: Props) {
  const { tokens } = useTheme()
  // Serves as placeholder and as label, and with 删除 in front as the label of the bin: place 2
  // gives 选项2 and 删除选项2.
  const name = `选项${position}`
  return (
    <Row>
      <Input
        accessibilityLabel={name}
        placeholder={name}
        placeholderTextColor={tokens['common-tertiary']}
        maxLength={longestOption}
        value={value}
        autoFocus={autoFocus}
        onChangeText={onChange}
      />
      {onDelete ? (
        // The next option moves up, under the finger.
        <Delete accessibilityLabel={`删除${name}`} pressThrottle={500} onPress={onDelete}>
          <IconPicture kind="bin" size={16} color={tokens['common-tertiary']} />
        </Delete>
      ) : null}
    </Row>
  )
}
