import type { Json } from '@/core/host/Json'

/** What the host's editor asks for, and where the post goes. */
export interface PublishOptions {
  /** The list that shows the post while it is on its way. */
  target: string
  title?: string
  right_button_text?: string
  text_holder?: string
  min_limit?: number
  max_limit?: number
  article_title?: string
  quote_text?: string
  ui_tag?: number
  pop?: boolean
  /** The caller's own, with the post's `hash`. It comes back with the finished post. */
  extra_infomation?: Json<{
    hash?: number | string
    react_id?: string
    webcid?: number | string
    combo_id?: number | string
    /** The article about which the member says something. */
    join_article?: number | string
  }>
  /** The circle to which an anonymous post goes, and the topics that are chosen for it. */
  webcid?: number | string
  gossip_topics?: Json<{ id?: number | string; name?: string }[]>
  /** Offers a vote, which is written on a page of ours. */
  show_vote?: boolean
}

export interface PublishMethods {
  showPublish: (react_id: string, options: Json<PublishOptions>) => void
}

/** The feed module's part. */
export interface FeedPublishMethods {
  /** The posts on their way to a target whose state is in the mask. */
  getPublishTasks: (
    container: string,
    states: number,
    target: string,
    answer: (text: Json<{ feeds: object[] }>) => void,
  ) => void
  /** What the host's publish button opens while the page is in front. A template of 0 is none. */
  changePublishSchema: (react_id: string, entrance: Json<{ template_id: number; fr: string }>) => void
  /** Sends a failed post again. */
  republishTask: (hash: string) => void
}
