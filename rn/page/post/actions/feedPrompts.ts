import { hostAsked } from '@/core/host/hostAsked'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import type { InputPanel, PanelMethods } from '@/core/host/methods/PanelMethods'
import { openSchema } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { logV2 } from '@/core/tracking/pingUrls'
import type { Fid } from '@/page/post/actions/feedNews'
import type { UnwillEntry, UnwillOffer } from '@/page/record/feed/UnwillEntry'

interface UnwillPanel {
  id?: Fid
  unwills: UnwillOffer | UnwillEntry[]
  /** The frame of the control on the screen: the panel stands beside it. */
  width: number
  height: number
  pageX: number
  pageY: number
  context: Pick<PageContextValue, 'react_id'>
  callback: Parameters<PanelMethods['show_unwill_panel']>[2]
}

/** The host's own panel of reasons. */
export function fetchUnwillPannel({ id, unwills, width, height, pageX, pageY, context, callback }: UnwillPanel) {
  const panel: string = toJson({ fid: id, unwills, w: width, h: height, x: pageX, y: pageY })
  hostAsked(KeltoNative.show_unwill_panel, context.react_id, panel, callback)
}

/** The control that opens it: a place to touch, and the icon within. */
export const unwillControl = {
  unwillsArea: { width: 25, height: 50, alignItems: 'center', justifyContent: 'center' },
  unwillsICon: { width: 13, height: 7 },
} as const

interface CommentInput extends Partial<Omit<InputPanel, 'sendBtnTitle'>> {
  react_id: string
  callback: Parameters<PanelMethods['show_inputpanel_at_bottom_spread']>[2]
}

/** The host's input for a comment, above the keyboard. */
export const nativeShowInputPanel = ({
  react_id,
  callback,
  cacheKey = '',
  hint = '我来说几句...',
  showInputBottom = false,
  checkBoxText = '',
  showCheckBox = false,
  checkBoxSelected = false,
}: CommentInput) =>
  hostAsked(
    KeltoNative.show_inputpanel_at_bottom_spread,
    react_id,
    toJson({
      sendBtnTitle: '评论',
      cacheKey,
      hint,
      showInputBottom,
      checkBoxText,
      showCheckBox,
      checkBoxSelected,
    }),
    callback,
  )

/** Only colleagues may look into their circle: the member is asked to prove where they work. */
export function showGossipCircleJudgeAlert(verificationRoute?: string) {
  if (!KeltoNative.dialog_v5_a) return
  const track = (click_type: string) => logV2('', 'gossipcircle_identy_guide_pop_click', { click_type })
  logV2('', 'gossipcircle_identy_guide_pop_show')
  hostAsked(
    KeltoNative.dialog_v5_a,
    '同事圈是个私密社区',
    '只有认证员工才能查看同事圈内容哦~',
    '',
    false,
    '下次再说',
    '去认证',
    () => track('cancel'),
    () => {
      track('confirm')
      openSchema('', verificationRoute)
    },
  )
}
