/*
 * Lets somebody choose their relation to a contact and add a note. The route's `id` picks the
 * contact, `useRecord` loads it, and its values are the form's initial ones. The rows and the
 * dialog change the form through `set`, and the button hands it to `submit`. Once saved, the page
 * goes back with a message.
 */
import { useRef } from 'react'
import { ScrollView } from 'react-native'
import { BackButton } from '@/components/bar/BackButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Button } from '@/components/button/Button'
import { InputRow } from '@/components/input/InputRow'
import { TextRow } from '@/components/input/TextRow'
import { SelectionDialog } from '@/components/overlay/SelectionDialog'
import type { OverlayHandle } from '@/components/overlay/useOpen'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { useForm } from '@/core/form/useForm'
import { useLeave } from '@/core/form/useLeave'
import { useRecord } from '@/core/list/useRecord'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { type ContactNote, getContact, saveNote } from './contacts'

const route = record({ id: number })

/**
 * The label is the value too, so the Chinese word itself is what gets saved.
 */
const relations = ['同事', '同学', '客户', '朋友'].map(label => ({ value: label, label }))

/**
 * Only the relation is required. Its error takes the place of the row's hint and turns on
 * `redForce`; the note may stay empty.
 */
const check = ({ relation }: ContactNote) => ({ relation: relation ? undefined : '请选择关系' })

/** A form, as short as a screen can be. */
export default function ContactNotePage() {
  const { react_id } = usePageContext()
  // 0 stands in when the route gives no `id`, so that `saveNote` gets a number in any case.
  const { id = 0 } = useRoute(route)
  const contact = useRecord({ fetcher: getContact, filter: { id } })
  // Both are empty texts until the contact has loaded, so the form has texts to start from.
  const { relation = '', note = '' } = contact.data ?? {}

  const { values, errors, isChanged, isSending, set, submit } = useForm({
    initial: { relation, note },
    check,
    save: values => saveNote(id, values),
    onSaved: () => goBack(react_id, 0, '保存成功'),
  })
  // The title bar's back button calls this instead of `goBack`, so that `useLeave` can take
  // unsaved changes into account.
  const leave = useLeave(isChanged)
  // The relation row opens the dialog through this handle, as the dialog stands outside the
  // loader. Confirming there changes only the form.
  const choice = useRef<OverlayHandle>(null)
  return (
    <Page CustomTitleBar={<TitleBar title="备注" leftComponent={<BackButton onPress={leave} />} />}>
      <RecordLoader record={contact}>
        {() => (
          <ScrollView keyboardShouldPersistTaps="handled">
            <InputRow
              title="关系"
              value={values.relation}
              valueHint={errors.relation ?? '请选择'}
              redForce={Boolean(errors.relation)}
              onPress={() => choice.current?.show()}
            />
            <TextRow title="备注" value={values.note} maxLength={60} onChangeText={note => set({ note })} />
            <Button type="button_xl_block_blue_round" style={{ margin: 16 }} sending={isSending} onClick={submit}>
              保存
            </Button>
          </ScrollView>
        )}
      </RecordLoader>
      <SelectionDialog
        ref={choice}
        title="你们的关系"
        options={relations}
        value={values.relation}
        onConfirm={({ value }) => set({ relation: value })}
      />
    </Page>
  )
}
