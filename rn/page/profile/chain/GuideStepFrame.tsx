import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { useGuideStepClose } from '@/components/bar/useGuideStepClose'
import { Button } from '@/components/button/Button'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { askToLeave } from '@/core/form/useLeave'
import { useTapOnce } from '@/core/util/useTapOnce'
import { useGuideStep } from '@/page/profile/chain/guideStep'
import type { ExperienceEditor } from '@/page/profile/edit/editor/ExperienceEditor'
import { isModified } from '@/page/profile/edit/editor/leaveEditor'
import { GuidePageHeader } from '@/page/profile/guideFrame/GuidePageHeader'

interface Props {
  /** What `EditWorkExpHOC` or `EditEduExpHOC` hands to the form. */
  form: { editor: ExperienceEditor; status: string; reload: () => void; isSending: boolean }
  submitText?: string
  onSubmit: () => void
  /** Passes the step by, or answers it in another way. */
  otherText?: string
  onOther?: () => void
  children: ReactNode
}

const { Foot, Other, OtherText } = makeParts(tokens => ({
  Foot: view({ paddingTop: 12, paddingHorizontal: 20, paddingBottom: 28 }),
  Other: touchable({ alignSelf: 'center', marginTop: 4, paddingVertical: 12, paddingHorizontal: 24 }),
  OtherText: text({ fontSize: 14, color: tokens['common-secondary'] }),
}))

/** The page around a step's form: what it asks for, and the ways on. */
export function GuideStepFrame({ form, submitText = '下一步', onSubmit, otherText, onOther, children }: Props) {
  const { tokens } = useTheme()
  const { title, subTitle } = useGuideStep()
  const { editor, status, reload, isSending } = form
  const closeStep = useGuideStepClose()
  const close = () => (isModified(editor, editor.state) ? askToLeave(closeStep) : closeStep())
  const submit = useTapOnce(() => onSubmit())
  const other = useTapOnce(() => {
    if (!isSending) onOther?.()
  })
  return (
    <Page
      wrapperStyle={{ backgroundColor: tokens['bg-card'] }}
      CustomTitleBar={<GuidePageHeader title={title} subTitle={subTitle} onClose={close} />}
      loaderStatus={status === 'error' ? 'error' : 'success'}
      onErrorClick={reload}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ paddingBottom: 20 }}>
        {children}
      </ScrollView>
      <Foot>
        <Button type="button_xl_block_blue_round" sending={isSending} onClick={submit}>
          {submitText}
        </Button>
        {otherText ? (
          <Other activeOpacity={0.6} onPress={other}>
            <OtherText>{otherText}</OtherText>
          </Other>
        ) : null}
      </Foot>
    </Page>
  )
}
