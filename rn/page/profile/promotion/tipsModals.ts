import { createReducer } from '@/core/store/createReducer'

type TipsModals = {
  status: string
  /** What stands over the page after a save, and the pictures of where the text is shown. */
  modalVisible: boolean
  imgModalVisible: boolean
  /** Which picture: 1 or 2. */
  viewType: number
  /** There is nothing to promote any more. */
  hidePopups: boolean
}

const initial: TipsModals = {
  status: 'loading',
  modalVisible: false,
  imgModalVisible: false,
  viewType: 1,
  hidePopups: false,
}

interface Payloads {
  edit_tips_modal: { visible: boolean }
  edit_tips_img_modal: { visible: boolean; viewType: number }
  pay_suc_cb: undefined
}

/** What lies over the editor of the member's broadcast. */
export const tipsModals = createReducer<TipsModals, Payloads>(initial, {
  edit_tips_modal: (modals, { payload }) => modals.set('modalVisible', payload.visible),
  edit_tips_img_modal: (modals, { payload: { visible, viewType } }) =>
    modals.set('imgModalVisible', visible).set('viewType', viewType),
  pay_suc_cb: modals => modals.set('hidePopups', true),
})
