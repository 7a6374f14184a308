import { useEffect } from 'react'
import { OneLineInputSheet } from '@/components/overlay/OneLineInputSheet'
import { useSending } from '@/core/form/useSending'
import { hostDid } from '@/core/host/hostDid'
import { KeltoNative } from '@/core/host/KeltoNative'
import { toast } from '@/core/message/toast'
import { goBack, leavingPages } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { emailRegex } from '@/core/util/emailRegex'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { infoTaken, infoTyped } from '@/page/profile/edit/field/infoInputEvents'
import { inputConfig, UserInputGuideType } from '@/page/profile/edit/field/inputConfig'
import { saveCardFields } from '@/page/profile/edit/field/saveCardFields'

const route = record({ input_type: text })

const { Email, Certificate } = UserInputGuideType

/** Asks for one field, over the page that needs it. */
export default function ProfileInfoInput() {
  const context = usePageContext()
  const { react_id } = context
  const { input_type = '' } = useRoute(route)
  const settings = inputConfig.get(input_type)
  // The page below stands still.
  const close = () => {
    leavingPages().add(react_id)
    return hostDid(KeltoNative.closePage, react_id, false) || goBack(react_id)
  }

  const { send: save } = useSending(async (text: string) => {
    const input_value = text.trim()
    if (input_type === Email && !emailRegex.test(input_value)) return toast('邮箱格式不正确')
    infoTyped.send({ input_type, input_value })
    // The name of a certificate belongs to the page that has asked for it; the rest is the member's own.
    if (input_type !== Certificate) {
      if (!(await saveCardFields({ [input_type]: input_value }, 'ProfileInfoInput', context))) return
      infoTaken.send({ input_type })
    }
    close()
  })
  const leave = useEffectEvent(close)
  // Nobody sees a page without a field, and it would take every tap.
  useEffect(() => {
    if (!settings) leave()
  }, [settings])
  return settings ? <OneLineInputSheet settings={settings} onSave={save} onClose={close} /> : null
}
