/*
 * Picks the component that offers promotion, and returns the component itself for the caller to
 * render, or undefined for no offer. It begins with the button, if the server allows it; when
 * experience or basic information changes, it asks whether the dialog is due. The dialog then
 * takes the button's place for good, as nothing sets isDialog back.
 */
import { type ComponentType, useState } from 'react'
import { AppConfig } from '@/core/config/AppConfig'
import { useBroadcast } from '@/core/events/useBroadcast'
import { basicInfoChanged } from '@/core/events/userInfoChanged'
import { readAs, record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'
import { useGetExposureBtnShow } from '@/page/person/data/useGetExposureBtnShow'
import { expChanged } from '@/page/person/editExperience'
import { ProfileExposureButton } from '@/page/profile/promotion/ProfileExposureButton'
import { ProfileExposureDialog } from '@/page/profile/promotion/ProfileExposureDialog'

const dialogPath = 'n/pn/api/redis/get-profile-exposure-dialog-show'
const askDialog = () => kt_get(dialogPath, null, AppConfig.node).then(readAs(record({ ret: number })))

/** How the owner is offered to be seen by more people now, if at all. */
export function useProfileExposureComponent(): ComponentType | undefined {
  const [isDialog, setDialog] = useState(false)
  const { data: button } = useGetExposureBtnShow()
  // Without an answer all stays as it is.
  const ask = () =>
    askDialog().then(
      ({ ret }) => ret === 1 && setDialog(true),
      () => {},
    )
  useBroadcast(expChanged, ask)
  useBroadcast(basicInfoChanged, ask)

  // Comes before the button's check, so the dialog shows even when the button is not allowed.
  if (isDialog) return ProfileExposureDialog
  return button?.ret === 1 ? ProfileExposureButton : undefined
}
