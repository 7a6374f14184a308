import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, flag, id, listOf, number, text } from '@/core/record/values'
import { style1Ad } from '@/page/record/ad/Style1Ad'
import { companyReviewDetail } from '@/page/record/feed/companyReviewDetail'
import { pings } from '@/page/record/feed/pings'
import { videoRecord } from '@/page/record/gossip/VideoRecord'
import { poll } from '@/page/record/gossip/VoteBlock'
import { headwear, wornMedal } from '@/page/record/person/adornments'

const coloredTag = record({ label: text, color: text, bg_color: text })
/** Some are words alone. */
const authorTag = (value: unknown) => text(value) ?? coloredTag(value)

export const postHeader = record({
  /** The author's name. */
  title: text,
  /** The same, of a post that is being published. */
  name: text,
  nickname: text,
  /** Who the author is: company and position. */
  desc: text,
  /** Goes before `desc`. */
  custom_title: text,
  circle_subtitle: text,
  subtitle: text,
  time_subtitle: text,
  /** The app route of the author's profile. */
  target: text,
  icon: text,
  avatar_card: record({
    avatar: record({ icon_url: text, author_uid: id }),
    decorator: headwear,
    extra_author_info: record({ nickname: text, tags: listOf(authorTag) }),
  }),
  /** Nobody shall know who wrote it. */
  is_anony: flag,
  mem_info: record({ mem_id: number, mem_st: number }),
  vip_info: record({ vip_level: number, vip_status: number, ktid: text }),
  active_mark: record({ icon: text, text }),
  medal_info: wornMedal,
  top_icon: text,
  excellent_icon: text,
  /** "inner" for friends and followers; anything else is for all. */
  scope: text,
  relation: text,
  label: record({ icon: record({ turl: text }), text, target: text, click_pings: pings }),
  card_slogan: record({ icon: text }),
  button: record({ type: text, feed_uid: id, from: text, text }),
  cue_button: record({ text, target: text, is_cue: number }),
  /** The author's company is not verified. */
  company_unjudge_risk: flag,
  click_ping: text,
  click_pings: pings,
})

/** In lists `turl`, the smaller one, stands for the picture. */
export const postImage = record({ turl: text, url: text, w: number, h: number, x: number, y: number }, 'url')

const liker = record({ id, name: text, avatar: text }, 'id')

export const topic = record({ id, name: text, text, circle_type: number, target: text, icon: text })

/** The theme under a post, which can be followed. */
const themeTag = record({
  id,
  text,
  icon: text,
  target: text,
  slogan: text,
  slogan_color: text,
  background_color: text,
  is_follow: number,
  /** The follow button stands only where the server says that it is not hidden. */
  force_hide_focus: flag,
  follow_pings: pings,
  click_pings: pings,
})

const smallTag = record({ text, icon: text, target: text, click_pings: pings })

export const noteLine = record({ icon: text, text })

/** What makes an entry of a hot list hot; the colour as #RRGGBB. */
export const hotTypeCard = record({ text, color: text })

/** What a post quotes: another content, or a job. */
export const quoteCard = record({
  card: record({ title: text, sub_title: text, icon: text, target: text }),
  is_job_card: flag,
  // Of older quotes, which have no card.
  text,
  owner: text,
  imgs: listOf(postImage),
  video: videoRecord,
  click_ping: text,
  click_pings: pings,
})

export const jobCard = record({
  id: number,
  ejid: text,
  traceid: text,
  judge: asItCame<number | string>(),
  /** 1 open, 2 closed. */
  status: asItCame<number | string>(),
  /** Whether the member has sent a resume, and may send another one. */
  deliver_status: number,
  can_repet_send: number,
  target: text,
  title: text,
  position: text,
  company: text,
  cid: id,
  salary: text,
  city: text,
})

const cooperationCard = record({ title: text, desc: text, icon: text, target: text, button: record({ text }) })

const common = {
  header: postHeader,
  target: text,
  title: text,
  text,
  /** All of the text, where `text` was cut. */
  ori_text: text,
  copy_text: text,
  text_color: text,
  imgs: listOf(postImage),
  imgs_click_ping: text,
  imgs_click_pings: pings,
  video: videoRecord,
  hot: record({ icon: text, title: text, text, target: text, click_pings: pings }),
  vote: poll,
  topics: listOf(topic),
  global_topics: listOf(topic),
  /** 1: the post is promoted in its topic. */
  global_topic_ad_tag: number,
  circle_info: record({ id, title: text, url: text, icon: text, circle_source_text: text }),
  link_card: record({ name: text, icon: text, desc: text, target: text }),
  quote_card: quoteCard,
  job_card: jobCard,
  cooperation_card: cooperationCard,
  is_job_card: flag,
  is_cooperation_card: flag,
  is_share: flag,
  tag: themeTag,
  /** In thin frames; "style1" is the golden one. */
  tags: listOf(record({ content: text, style: text })),
  label_tag: smallTag,
  hot_posts_tag: smallTag,
  hot_type_card: hotTypeCard,
  company_well_chosen_tag: asItCame<unknown>(),
  note: noteLine,
  card_slogan: record({ icon: text }),
  company_review_detail: companyReviewDetail,
  /** What the author is known for. */
  tag_card: record({ title: text, tags: listOf(smallTag) }),
  /** By somebody whom the member follows. */
  concern_reply: record({ title: text, avatar: text, text, like_cnt: number, target: text }),
  suspicious_text: text,
  like_style: flag,
  is_job_qa: flag,
  is_company_complaint: flag,
  /** The author wants to be written to. */
  goto_im: flag,
  is_from_push: flag,
  /** The post stands in a circle whose pages have a colour of their own. */
  is_pn_circle: flag,
  can_share_to_circles: flag,
  can_share_to_intern: flag,
  flow_enabled: flag,
  /** Set on ads in the form of a post. */
  ad_card: style1Ad,
}

/** A real-name post. */
export const postBlock = record({ ...common, like_list: listOf(liker) })

/** The same in the design of the friend feed. */
export const socialPostBlock = record({
  ...common,
  like_list: record({ avatar_list: listOf(text), light_count: text }),
  isSocial: flag,
})

export interface PostHeader extends Shaped<typeof postHeader> {}
export interface PostImage extends Shaped<typeof postImage> {}
export interface Liker extends Shaped<typeof liker> {}
export interface PostTopic extends Shaped<typeof topic> {}
export interface ThemeTag extends Shaped<typeof themeTag> {}
export interface SmallTag extends Shaped<typeof smallTag> {}
export interface HotTypeCard extends Shaped<typeof hotTypeCard> {}
export interface NoteLine extends Shaped<typeof noteLine> {}
export interface QuoteCard extends Shaped<typeof quoteCard> {}
export interface JobCard extends Shaped<typeof jobCard> {}
export interface CooperationCard extends Shaped<typeof cooperationCard> {}
export interface PostBlock extends Shaped<typeof postBlock> {}
export interface SocialPostBlock extends Shaped<typeof socialPostBlock> {}
