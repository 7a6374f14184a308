import { isEmptyObject } from 'es-toolkit'
import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { filledText, flag, id, idIfAny, listOf, number, text } from '@/core/record/values'
import { gossipPage } from '@/page/record/gossip/GossipPage'

/** One of the tabs of a circle. Its label says which list serves it: 0 if it has none. */
const circleTab = record({ id, name: text, label: number, publish_type: number }, 'id')

/** The circle of a company may come with an empty one. */
const comboCircleInfo = record(
  {
    combo_circle_id: idIfAny,
    /** "intern" for that of the interns. */
    type: text,
    need_guide: flag,
    need_produce: flag,
  },
  'combo_circle_id',
)

const publishIcon = record({
  show_icon: number,
  show_text: number,
  /** What texts the assistant offers for this circle. */
  configs: record({}),
  /** What is written from here can be read once. */
  burn_after_read: flag,
})

const medal = record({
  title: filledText,
  desc: filledText,
  image: filledText,
  button_text: filledText,
  button_target: filledText,
  type: filledText,
})

const coreFact = record({ name: filledText, value: filledText }, 'name', 'value')

const circleNumber: Shape<string> = value => text(idIfAny(value))

const circle = record({
  tab_config: record({ circle_tabs: listOf(circleTab), cur_circle_tab: id }),
  combo_circle_info: comboCircleInfo,
  combo_circle_top_info: record({}),
  /** Where the member stands: either one is set while they are not verified. */
  circle_status: number,
  circle_judge: number,
  /** The circle that was asked for cannot be shown. */
  fail_fast: number,
  selected_webcid: circleNumber,
  webcid_invalid: flag,
  is_current_company: flag,
  circle_top: record({ core_area_data_list: listOf(coreFact), core_data_show_cnt: number }),
  medal_window: medal,
  enable_publish: flag,
  user: record({}),
  tab_notice: number,
  ex_company_free_talk_apply_count: number,
  item_id: id,
  tip_dialogue: value => (isEmptyObject(value) ? undefined : value),
  operation_type: number,
  show_free_auth_tip: flag,
  guide_publish_icon: publishIcon,
  hit_new_user_rule: flag,
  need_show_free_verify_modal: flag,
  visibility: text,
  ex_colleague_talk_tab_status: number,
})

export interface CompanyCircleFeedsReply extends Shaped<typeof circle>, Shaped<typeof gossipPage> {}

/** A page of posts of a circle; the first one also says what the circle is. */
export const companyCircleFeeds = (value: unknown): CompanyCircleFeedsReply | undefined => gossipPage(circle(value))

export interface CircleTab extends Shaped<typeof circleTab> {}
export interface ComboCircleInfo extends Shaped<typeof comboCircleInfo> {}
export interface MedalWindow extends Shaped<typeof medal> {}
