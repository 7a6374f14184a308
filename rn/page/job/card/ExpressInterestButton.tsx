import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { JobColorButton } from '@/components/button/JobColorButton'
import { useTheme } from '@/components/theme/useTheme'
import { useSending } from '@/core/form/useSending'
import { getResourceUri } from '@/core/share/getResourceUri'
import { useTapOnce } from '@/core/util/useTapOnce'
import interested from '@/resource/job/card/interested.png'
import progress from '@/resource/job/card/progress.png'

interface Props {
  /** A resume is on its way to the company, or there. */
  isSendResume?: boolean
  /** The button is busy until it has settled. */
  handleSendResume?: () => unknown
  gotoProgressPage?: () => void
  /** 3 puts `onlyOnePage` in the place of the button. */
  showIntentionStatus?: number
  onlyOnePage?: ReactNode
  hasExpressed?: boolean
  buttonStyle?: StyleProp<ViewStyle>
}

// Without a handler the tap would open the card around it.
const nothing = () => {}

/** Whether the member is interested in a job, and what became of it. */
export function ExpressInterestButton({ showIntentionStatus, onlyOnePage = null, hasExpressed, ...props }: Props) {
  const { tokens } = useTheme()
  const { isSending, send } = useSending(() => props.handleSendResume?.())
  const openProgress = useTapOnce(() => props.gotoProgressPage?.())
  if (showIntentionStatus === 3) return onlyOnePage
  const quiet = {
    backgroundColor: tokens['tag-gray-bg'],
    textColor: tokens['common-primary'],
    buttonStyle: props.buttonStyle,
  }
  if (hasExpressed) return <JobColorButton buttonText="已表达" {...quiet} onPress={nothing} />
  if (props.isSendResume) {
    const icon = getResourceUri({ url: progress })
    return <JobColorButton buttonText="查看进度" iconImage={icon} {...quiet} onPress={openProgress} />
  }
  return (
    <JobColorButton
      buttonText="感兴趣"
      iconImage={getResourceUri({ url: interested })}
      backgroundColor="#0052FF"
      textColor="#FFFFFF"
      sending={isSending}
      onPress={send}
      buttonStyle={props.buttonStyle}
    />
  )
}
