/*
 * Joins the editor page to the tips part of the store, so the tipsModals reducer has to be mounted
 * under that key. A bought membership sets hidePopups, which masks modalVisible but leaves the
 * pictures alone.
 */
import { useDispatch, useSelector } from 'react-redux'
import { membershipBought } from '@/core/events/membershipBought'
import { useBroadcast } from '@/core/events/useBroadcast'
import { createAction } from '@/core/store/createReducer'
import type { tipsModals } from '@/page/profile/promotion/tipsModals'

type Modals = ReturnType<typeof tipsModals>

export function useTipsModals() {
  const modals = useSelector(({ tips }: { tips: Modals }) => tips)
  const dispatch = useDispatch()
  useBroadcast(membershipBought, () => dispatch(createAction('pay_suc_cb')(undefined)))

  const viewType = modals.get('viewType')
  return {
    hidePopups: modals.get('hidePopups'),
    modalVisible: modals.get('modalVisible') && !modals.get('hidePopups'),
    imgModalVisible: modals.get('imgModalVisible'),
    viewType,
    setModalVisible: (visible: boolean) => dispatch(createAction('edit_tips_modal')({ visible })),
    // Without a type the current one is kept: closing while 2 is shown sends 2 again, so the
    // picture does not change as it closes.
    setImgModalVisible: (visible: boolean, type = viewType) =>
      dispatch(createAction('edit_tips_img_modal')({ visible, viewType: type })),
  }
}
