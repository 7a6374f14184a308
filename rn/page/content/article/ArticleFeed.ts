import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { commentRecord } from '@/page/record/comment/CommentRecord'

const person = record({
  id,
  /** Names the author in the request for what the reader knows of them. */
  ktid: text,
  name: text,
  avatar: text,
  trackable_token: text,
  company: text,
  position: text,
  judge: number,
  position_judge: number,
  mem_id: number,
  mem_st: number,
})

/** A post that somebody wrote about the article. */
const opinion = record(
  {
    id,
    main: record({ u: person, text }),
    /** The words of the article that it is about. */
    quote_text: text,
  },
  'id',
)

const label = record(
  {
    label: text,
    /** How many readers gave it, and whether the member is one of them. */
    num: number,
    me: flag,
  },
  'label',
)

const recommender = record({
  id,
  src: text,
  name: text,
  position: text,
  memst: number,
  mem_id: number,
  judge: number,
  position_judge: number,
  rec_user_level: text,
  trackable_token: text,
})

const articleFeed = record(
  {
    id,
    efid: text,
    /** 33 for an article; any other is a column. */
    ftype: number,
    main: record({
      title: text,
      u: person,
      /** The whole text, as HTML. */
      content: text,
      source_name: text,
      source_debug: text,
      /** So many have shared it from there. */
      source_share: number,
    }),
    /** Where it comes from. */
    hash: text,
    likes: record({ n: number, me: number }),
    /** What is said and done about it. */
    feeds: record({
      total: number,
      /** Marked are those that the member has written on this page. */
      feeds: listOf(record({ fid: id, feed: opinion, isOwn: flag }, 'fid', 'feed')),
      likes: number,
      spreads: number,
      rec: number,
      unrec: number,
    }),
    spreads: record({ n: number }),
    views: number,
    dviews: number,
    follow_status: number,
    cue_status: number,
    /** 1 recommended, 0 not, `noChoice` yet. */
    recommend_result: number,
    rec_uinfo: recommender,
    sign_text: text,
    labels: listOf(label),
    del: flag,
    can_collect: flag,
  },
  'id',
)

export const articleDetailReply = record({
  feed: articleFeed,
  /** The top comments, and how many there are in all. */
  comments: record({ n: number, lst: listOf(commentRecord) }),
  collected: flag,
})

export const extraInfo = record({ mycard: person })
export const givenLabel = record({ label })
export const publishedOpinion = opinion

export interface ArticlePerson extends Shaped<typeof person> {}
export interface ArticleOpinion extends Shaped<typeof opinion> {}
export interface ArticleLabel extends Shaped<typeof label> {}
export interface ArticleFeed extends Shaped<typeof articleFeed> {}
export interface ArticleDetailReply extends Shaped<typeof articleDetailReply> {}
export interface ExtraInfo extends Shaped<typeof extraInfo> {}

export const noChoice = 2

export const isArticle = ({ ftype }: Pick<ArticleFeed, 'ftype'>) => ftype === 33

/** The word for it in tracking records. */
export const typeWord = (feed: Pick<ArticleFeed, 'ftype'>) => (isArticle(feed) ? 'article' : 'column')
