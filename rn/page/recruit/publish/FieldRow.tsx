/*
 * Draws one field of the publishing form as a label, its value and, if publishing was refused for
 * it, the reason. The field's fixed traits come from `FORM_FIELDS`, and its words are worked out
 * from the store's parameters. Most of the editing happens elsewhere: a tap hands the field to
 * `handleClickItem`, while a field of the kind "input" writes to the store as it is typed.
 */
import { observer } from 'mobx-react-lite'
import { TextInput } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { TapBox } from '@/components/touch/TapBox'
import { useTapOnce } from '@/core/util/useTapOnce'
import { type FieldKey, FORM_FIELDS, type FormField } from '@/page/recruit/publish/data/formFields'
import type { JobParams } from '@/page/recruit/publish/data/jobParams'
import { usePublishStore } from '@/page/recruit/publish/data/PublishStore'
import { getItemsWord } from '@/page/recruit/publish/getItemsWord'
import { handleClickItem, isEditable } from '@/page/recruit/publish/handleClickItem'
import { RefusedReason, refusedColor } from '@/page/recruit/publish/RefusedReason'

const { Row, Label, Line, Value, Input } = makeParts(tokens => ({
  Row: view(
    { paddingTop: 16, paddingBottom: 14, borderBottomWidth: 1, borderBottomColor: tokens['common-border'] },
    { refused: { borderBottomColor: refusedColor } },
  ),
  Label: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Line: view({ flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 4 }),
  Value: text(
    { flex: 1, fontSize: 16, lineHeight: 24, color: tokens['common-tertiary'] },
    { filled: { fontWeight: '500', color: tokens['common-primary'] } },
  ),
  Input: part(TextInput, {
    flex: 1,
    height: 24,
    padding: 0,
    fontSize: 16,
    fontWeight: '500',
    color: tokens['common-primary'],
  }),
}))

interface Props {
  field: FieldKey
}

/** A field of the form. It is drawn anew only when what it shows has changed. */
export const FieldRow = observer(function FieldRow({ field }: Props) {
  const store = usePublishStore()
  const { tokens } = useTheme()
  // `press` is made for an input too, though not used there, because hooks must run in the same
  // order at each render.
  const press = useTapOnce(() => handleClickItem(store, field))
  const { label, optType, numberOfLines = 1, component }: FormField = FORM_FIELDS[field]
  const word = getItemsWord(field, store.params, store)
  // A field without an entry in `refused` gives undefined here, and then the line keeps its usual
  // colour and no reason is drawn.
  const reason = store.refused[field as keyof JobParams]
  // Where this is false, the arrow is missing and the value keeps the pale colour of an empty one,
  // even if it is filled. The row can still be tapped, so the answer to that tap lies with
  // `handleClickItem`.
  const canEdit = isEditable(field, store)
  // An empty word falls back to `optType`, in the pale colour. Typed text is trimmed at each
  // change, so a space at its end does not reach the store. Focus and blur set `isTyping`, by
  // which the form knows to scroll the typed field into view above the keyboard.
  const row = (
    <Row refused={Boolean(reason)}>
      <Label>{label}</Label>
      <Line>
        {component === 'input' ? (
          <Input
            accessibilityLabel={label}
            value={word}
            placeholder="请输入"
            placeholderTextColor={tokens['common-tertiary']}
            keyboardType="email-address"
            autoCapitalize="none"
            onFocus={() => store.update({ isTyping: true })}
            onBlur={() => store.update({ isTyping: false })}
            onChangeText={text => store.set({ [field]: text.trim() })}
          />
        ) : (
          <Value numberOfLines={numberOfLines} ellipsizeMode="tail" filled={canEdit && word !== ''}>
            {word || optType}
          </Value>
        )}
        {canEdit && component !== 'input' ? (
          <IconPicture kind="right" size={14} color={tokens['common-tertiary']} />
        ) : null}
      </Line>
      {reason ? <RefusedReason>{reason}</RefusedReason> : null}
    </Row>
  )
  // An input is left without a `TapBox`, so that a touch goes to the text field and not to
  // `handleClickItem`.
  return component === 'input' ? row : <TapBox onPress={press}>{row}</TapBox>
})
