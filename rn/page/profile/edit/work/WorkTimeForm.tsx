/*
 * Edits the first working month, either as a page with its own title bar or inside a step that
 * brings one. useForm starts from the month in the member's own info and supplies the values,
 * errors and sending state that the row and the button show. The picker writes the chosen month
 * into the form, and onSaved is called only if the save reports success.
 */
import { ScrollView } from 'react-native'
import { BackButton } from '@/components/bar/BackButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Button } from '@/components/button/Button'
import { Page } from '@/components/page/Page'
import { useForm } from '@/core/form/useForm'
import { useLeave } from '@/core/form/useLeave'
import { useMyInfo } from '@/core/member/useMyInfo'
import { usePageContext } from '@/core/page/PageContext'
import { showExpDateYearMonthPicker } from '@/page/profile/edit/datePickers'
import { saveCardFields } from '@/page/profile/edit/field/saveCardFields'
import { FormValueRow } from '@/page/profile/edit/form/FormValueRow'

interface Props {
  /** One of several steps: the page around them has the title bar. */
  isStep?: boolean
  buttonText?: string
  onSaved: () => void
}

const title = '首次工作时间'

/** Since when somebody works. */
export function WorkTimeForm({ isStep = false, buttonText = '保存', onSaved }: Props) {
  const context = usePageContext()
  // An undefined month becomes an empty string, which the check below answers with an error.
  const { first_work_time = '' } = useMyInfo('WorkTimeForm')
  const { values, errors, isChanged, isSending, set, submit } = useForm({
    initial: { first_work_time },
    // Undefined means that the month is fine. The row takes the error as a Boolean, so it turns
    // red without showing this text.
    check: ({ first_work_time }) => ({ first_work_time: first_work_time ? undefined : '请选择' }),
    save: card => saveCardFields(card, 'work_time', context),
    onSaved: isSaved => isSaved && onSaved(),
  })
  // Only the page's own back button uses this, but the hook has to run in a step as well, since
  // hooks must not be called conditionally.
  const leave = useLeave(isChanged, { isOneOfSeveral: isStep })
  const choose = () =>
    showExpDateYearMonthPicker(
      context.react_id,
      values.first_work_time,
      false,
      false,
      false,
      month => set({ first_work_time: month }),
      title,
    )
  return (
    <Page
      showTitleBar={!isStep}
      CustomTitleBar={isStep ? undefined : <TitleBar title={title} leftComponent={<BackButton onPress={leave} />} />}
    >
      <ScrollView>
        <FormValueRow
          title={title}
          value={values.first_work_time}
          valueHint="请选择"
          redCheck={Boolean(errors.first_work_time)}
          onPress={choose}
        />
        <Button type="button_xl_block_blue_round" style={{ margin: 20 }} sending={isSending} onClick={submit}>
          {buttonText}
        </Button>
      </ScrollView>
    </Page>
  )
}
