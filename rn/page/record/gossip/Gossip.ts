import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { asItCame, filledText, flag, id, idIfAny, listOf, number, text, textIfAny } from '@/core/record/values'
import { companyReviewDetail } from '@/page/record/feed/companyReviewDetail'
import { successTip } from '@/page/record/feed/successTip'
import { ifAny } from '@/page/record/gossip/checkTrue'
import { videoRecord } from '@/page/record/gossip/VideoRecord'
import { poll } from '@/page/record/gossip/VoteBlock'
import { wishCard } from '@/page/record/gossip/WishCard'

const authorInfo = record({
  name: text,
  avatar: text,
  username_type: number,
  show_community_identity: flag,
  nametype: asItCame<unknown>(),
  profile_target: text,
})

const topic = record({ id, name: text, circle_type: number, target: text })

/** Sizes in pixels; `local_url` is the file of a picture that was just published. */
const pictureFields = record(
  { url: filledText, turl: text, w: number, h: number, x: number, y: number, tx: number, ty: number, local_url: text },
  'url',
)
/** Some lists name the small picture alone, and one that was just published may have its file alone. */
const picture: Shape<GossipPicture> = value => {
  const { turl, local_url } = Object(value) as GossipPicture
  return pictureFields(value) ?? pictureFields({ ...Object(value), url: turl || local_url })
}

const menuFields = { text, type: number }
const menuEntry = record({ ...menuFields, sub_items: listOf(record(menuFields)) })

const attachResume = record({
  file_id: id,
  file_name: text,
  file_size: number,
  file_url: text,
  /** The same as a PDF. */
  file_pdf_url: text,
  mime_type: text,
})

const icon = { uri: filledText, width: number, height: number }
const likeIcon = record(icon, 'uri')
/** A like button with pictures of its own. The first one gives the size of both. */
const likeButton = record(
  {
    pre_icon: record(icon, 'uri', 'width', 'height'),
    post_icon: likeIcon,
    icons: listOf((value: unknown) => filledText(value) ?? likeIcon(value)),
  },
  'pre_icon',
  'post_icon',
)

const fields = record({
  id,
  egid: text,
  gossip_category: number,
  circles: id,
  circle_info: record({ title: text, tag_id: id }),
  request_id: text,
  share_url: text,
  /** Set for a post that the host can share without a link. */
  content_config: asItCame<unknown>(),
  /** The list tab in which a feed shows it. */
  tab: text,
  time: text,
  tag: asItCame<unknown>(),
  is_from_push: flag,
  ping: record({ click: text, like: text, comment: text, show: text }),
  top_icon: asItCame<unknown>(),
  global_topic_ad_tag: number,

  author_info: authorInfo,
  author: asItCame<unknown>(),
  empid: textIfAny,
  profile_type: number,
  realname: flag,
  profile_target: text,
  guid: text,
  follow_author: number,
  is_my_gossip: flag,
  company_circle_can_nickname_chat: flag,

  title: text,
  text,
  copy_text: text,
  rich_text: listOf(record({})),
  highlight_text: text,
  pics: listOf(picture),
  video: videoRecord,
  vote: poll,
  shared_gossip: ifAny((value: unknown): Gossip | undefined => gossip(value)),
  news_gossip: record({ title: text, target: text, icon: text }),
  file: text,
  job_qa_ats: listOf(record({})),

  global_topics: listOf(topic),
  topics: listOf(topic),
  topic_count: number,
  ip_loc: text,
  is_job_qa: flag,
  suspicious_text: text,
  short_suspicious_text: text,
  company_unjudge_risk: flag,
  push_tip: text,
  create_source: text,
  circle_source_text: text,

  cmts: number,
  likes: number,
  spreads: number,
  mylike: number,
  attitude_like_cnt: number,
  my_selected_cnt: number,
  attitude_text: text,
  like_style: number,
  like_style_2: likeButton,
  auth_operation_set: asItCame<unknown>(),
  followed: flag,
  follow_count: number,
  show_follow_btn: flag,
  hidden_follow_gossip: flag,

  is_freeze: number,
  is_company_complaint: flag,
  is_company_clar: flag,
  is_excellent_gossip: number,
  delete_gossip_vote_status: number,
  shareable: number,
  can_share_to_circles: flag,
  can_share_to_intern: flag,
  company_well_chosen_tag: asItCame<unknown>(),

  is_burn_after_read: asItCame<unknown>(),
  burn_after_read_info: record({
    /** 1 for who wrote it, 2 for a reader. */
    status: number,
    trace_id: text,
    remain_seconds: number,
  }),
  from_combo_circle: flag,
  combo_info: record({ combo_circle_id: id, in_intern_wish_activity: flag }),
  combo_circle_type: text,
  scoring_subject: ifAny(
    record({
      webcid: id,
      scoring_objects: listOf((value: unknown): Gossip | undefined => gossip(value)),
      objects_num: number,
      interact_uv: number,
    }),
  ),
  scoring_object: ifAny(record({ subject_gid: id, my_score: number, final_score: number, interact_uv: number })),
  my_score: number,
  company_review_detail: companyReviewDetail,
  wish_card_data: wishCard,
  special_post_info: record({
    /** How interns and big companies find each other through it. */
    tags: listOf(text),
    /** How often it was shown in the circle of the company, and how many have opened the resume. */
    browse_count: number,
    view_count: number,
    target_circle_cid: number,
    target_circle_name: text,
    has_attach_resume: asItCame<unknown>(),
    attach_resume: attachResume,
  }),

  /** The member first has to prove a work experience: that of `work_exp_id`, beside it or within. */
  goto_judge: ifAny(asItCame<unknown>()),
  work_exp_id: id,
  /** The member's place in the circle is not judged yet: `target`, beside it or within, tells more. */
  unjudged_circle_tip: ifAny(asItCame<unknown>()),
  target: text,
  unwill_v2: record({ items: listOf(menuEntry) }),
  rating: ifAny(asItCame<unknown>()),
  card_type: asItCame<unknown>(),

  hash: idIfAny,
  uuid: filledText,
  local_task_status: number,
  publish_progress: number,
  publish_error_msg: text,
  lcoal_task_error_str_key: text,
  publish_tip: text,
  publish_tip_new: successTip,
  publish_tip_for_fakename: text,
  show_update_uniqname_guide: number,
  make_rand_nickname: number,
})

/** One anonymous workplace post. */
export interface Gossip extends Shaped<typeof fields> {
  is_cache?: boolean
}

export const gossip: Shape<Gossip> = fields

export interface GossipPicture extends Shaped<typeof pictureFields> {}
export interface AttachResume extends Shaped<typeof attachResume> {}
export interface GossipTopic extends Shaped<typeof topic> {}
/** An entry of a post's menu, or a group of them. */
export interface GossipMenuEntry extends Shaped<typeof menuEntry> {}
