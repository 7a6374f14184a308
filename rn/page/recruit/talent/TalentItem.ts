import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { asItCame, filledText, id, listOf, number, text } from '@/core/record/values'
import { virtualPhoneStatus } from '@/page/recruit/virtualPhone/VirtualPhoneStatus'

const titled = record({ title: text }, 'title')
export interface StatusTag extends Shaped<typeof titled> {}

const statusTag = (value: unknown) => (typeof value === 'string' ? value || undefined : titled(value))

const talent = record(
  {
    uid: id,
    /** On lists of applicants the same as `uid`; the web résumé and the chat know the person by it. */
    id,
    encode_ktid: text,
    webuid: text,
    trackable_token: text,

    // Who it is.
    name: text,
    avatar: text,
    company: text,
    position: text,
    school: text,
    /** 1 for a man. */
    gender: number,
    gender_str: text,
    city: text,
    degree_str: text,
    work_time_str: text,
    /** As older records say it. */
    wt: text,
    edu: record({ degree: text }),
    age: number,
    online_state_new: text,
    /** 1 for a friend. */
    dist: number,
    judge: number,
    position_judge: number,
    mem_id: number,
    mem_st: number,

    // What speaks for them.
    status_tags: listOf(statusTag),
    skill_tags: listOf(filledText),
    jd_match_tags: listOf(filledText),
    sub_major_name: text,
    user_tags: listOf(record({ tag: filledText }, 'tag')),
    /** Why the server recommends them, for tracking. */
    recall_src: text,
    is_job_hunting_dynamic: number,
    isJobHuntingDynamicText: text,
    /** The signal line, and when it happened. */
    tips_ex: record({ prefix: text, content: record({ text, url: text }), suffix: text }),
    crtime: asItCame<number | string>(),
    /** The line above or below the card. */
    tip: text,
    cmf_and_colleague_info: record({ user_cards: listOf(asItCame<unknown>()) }),

    // How they can be reached.
    contact_btn_type: number,
    recent_dc_chat: number,
    recent_uh_chat: number,
    button_type: text,
    dc_invited: number,
    no_chat: number,
    has_direct_oppo: asItCame<boolean | number>(),
    virtualPhonebtnStatus: virtualPhoneStatus,
    /** The same, as older workbenches tell it. */
    reach: record({
      reach_type: number,
      reach_state: record({ call_state: number, call_state_new: number, reach_id: id }),
    }),

    /** Names of the groups of the talent bank, joined by "/". */
    group_name: text,

    // The application.
    ejid: text,
    jid: id,
    project_id: id,
    /** The talent subscription, and the move, that the record is about. */
    tsid: id,
    ddid: id,
    key: text,
    /** See `RC_STATUS_…`. */
    rstatus: number,
    rtype: number,
    /** 3 once the recruiter has seen it. */
    op: number,
    is_active_invite: number,
    spread_uinfo: record({ status: number, avatar: text, realname: text }),
    resume_target_url: text,
    /** Where it stands in the server's list. */
    index: number,
    page: number,
  },
  'uid',
)

/** Somebody in a recruiter's list. `uid` tells people apart, and with `ejid` their applications. */
export interface TalentItem extends Shaped<typeof talent> {}

/** Where the server has told with the talent how they can be phoned, that holds until it is asked. */
export const talentItem: Shape<TalentItem> = value => {
  const item = talent(value)
  const { reach_type, reach_state } = item?.reach ?? {}
  if (!item || item.virtualPhonebtnStatus || reach_state?.call_state_new === undefined) return item
  return { ...item, virtualPhonebtnStatus: { ...reach_state, reach_type } }
}

/** Somebody who applied for two positions is there twice. */
export const talentKey = ({ uid, ejid = '', project_id = '', ddid = '' }: TalentItem) =>
  [uid, ejid || project_id, ddid].join('_')
