import { useBroadcast } from '@/core/events/useBroadcast'
import { goBack, leavingPages } from '@/core/navigation/goBack'
import { certificateNamed } from '@/page/profile/edit/achievement/achievementEvents'
import { infoTaken, infoTyped } from '@/page/profile/edit/field/infoInputEvents'
import { UserInputGuideType } from '@/page/profile/edit/field/inputConfig'

const input_type = UserInputGuideType.Certificate

/** Hands a typed name on to the certificate, and closes the page that has asked for it. */
export function useCertificateNameInput(react_id: string) {
  useBroadcast(infoTyped, typed => {
    // News may come twice.
    if (typed.input_type !== input_type || leavingPages().has(react_id)) return
    infoTaken.send({ input_type })
    certificateNamed.send({ level2Name: typed.input_value ?? '' })
    goBack(react_id)
  })
}
