/*
 * Lays out one step of a guide: a header with the step's title, the loading state, the scrolling
 * content and a foot with up to two buttons. Title and subtitle come from the guide step of the
 * page, not from props. The caller supplies the content and the handlers, and its loaderStatus
 * decides whether content and submit button are there at all.
 */
import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { useGuideStepClose } from '@/components/bar/useGuideStepClose'
import { Button } from '@/components/button/Button'
import { Page } from '@/components/page/Page'
import { PageStateView } from '@/components/page/PageStateView'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { useBackButton } from '@/core/navigation/useBackButton'
import { useTapOnce } from '@/core/util/useTapOnce'
import { useGuideStep } from '@/page/profile/chain/guideStep'
import { GuidePageHeader } from '@/page/profile/guideFrame/GuidePageHeader'

interface Props {
  /**
   * Left out, it counts as 'success', so a step with nothing to load shows its content at once.
   */
  loaderStatus?: LoadStatus
  reload?: () => void
  isSending?: boolean
  submitText?: string
  /** Without it the step has other ways on. */
  onSubmit?: () => void
  /** Passes the step by, or answers it in another way. */
  otherText?: string
  /**
   * It needs otherText too, because without that text no button is drawn to call it.
   */
  onOther?: () => void
  /** In the place of ending the step, or closing the page. */
  onClose?: () => void
  children?: ReactNode
}

const { Foot, Other, OtherText } = makeParts(tokens => ({
  Foot: view({ paddingTop: 12, paddingHorizontal: 20, paddingBottom: 28 }),
  Other: touchable({ alignSelf: 'center', marginTop: 4, paddingVertical: 12, paddingHorizontal: 24 }),
  OtherText: text({ fontSize: 14, color: tokens['common-secondary'] }),
}))

/** The page of a guide's step: what it asks for, and the ways on. */
export function StepFrame({ loaderStatus = 'success', reload, isSending, onSubmit, onOther, ...step }: Props) {
  const { tokens } = useTheme()
  const { title, subTitle } = useGuideStep()
  const closeStep = useGuideStepClose()
  // The header and the back button share this one function, so both ways out behave alike. The
  // wrapper calls closeStep without arguments, whatever the event hands over.
  const close = step.onClose ?? (() => closeStep())
  useBackButton(close)
  // What cannot be loaded can still be passed by.
  const isReady = loaderStatus === 'success'
  const submit = useTapOnce(() => onSubmit?.())
  // While a save is under way this tap does nothing, so the step can't be passed by and saved at
  // the same time.
  const other = useTapOnce(() => {
    if (!isSending) onOther?.()
  })
  // With 'error', for example, the content and the submit button go, while PageStateView offers
  // reload and the other button remains.
  return (
    <Page
      wrapperStyle={{ backgroundColor: tokens['bg-card'] }}
      CustomTitleBar={<GuidePageHeader title={title} subTitle={subTitle} onClose={close} />}
    >
      <PageStateView loaderStatus={loaderStatus} onErrorClick={reload} />
      {isReady ? (
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ paddingBottom: 20 }}>
          {step.children}
        </ScrollView>
      ) : null}
      <Foot>
        {onSubmit && isReady ? (
          <Button type="button_xl_block_blue_round" sending={isSending} onClick={submit}>
            {step.submitText ?? '下一步'}
          </Button>
        ) : null}
        {step.otherText ? (
          <Other activeOpacity={0.6} onPress={other}>
            <OtherText>{step.otherText}</OtherText>
          </Other>
        ) : null}
      </Foot>
    </Page>
  )
}
