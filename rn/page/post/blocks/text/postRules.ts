import { supportNativeRichText } from '@/components/richText/supportNativeRichText'
import { compactText } from '@/page/record/feed/compactText'
import type { PostBlock, SocialPostBlock } from '@/page/record/feed/PostBlock'

type Post = Omit<PostBlock | SocialPostBlock, 'like_list'>

/** How a post that carries a job is written. */
export interface JobPostTexts {
  contentTitle: (title?: string) => string
  contentText: (text?: string) => string
  /** Null: as many as for any post. */
  numberOfLines: number | null
}

interface Options {
  /** Given by the list; 0 is not given. */
  numberOfLines?: number
  /** The list shows the topics of its posts. */
  showTopics?: boolean
  isV6?: boolean
  /** The newer form of the text. */
  newRichText?: boolean
  jobFeedConfig?: JobPostTexts
}

interface Rule {
  clean: (text?: string) => string
  lines: (post: Post, options: Options) => number
  /** Says what a post is that carries a job or looks for partners. */
  names?: 'job' | 'jobAndCooperation'
  fontSize: number
  lineSpace: number
  lightColor: string
  /** What differs where the host cannot draw the text. */
  plain?: { fontSize?: number; lineHeight?: number; lightColor?: string }
}

const trimmed = (text = '') => text.trim()
const isLinked = ({ link_card }: Post) => Boolean(link_card?.name)
const large = { fontSize: 17, lineSpace: 4, lightColor: '#222222', plain: { fontSize: 17, lineHeight: 25 } }

const rules = {
  SocialPostCard: {
    clean: compactText,
    names: 'jobAndCooperation',
    lines: (post, { jobFeedConfig }) =>
      (isJobPost(post) ? jobFeedConfig?.numberOfLines : null) ?? linesBesideMedia(post, post.global_topics, 2, 3),
    fontSize: 16,
    lineSpace: 2,
    lightColor: '#15161F',
    plain: { lightColor: '#222222' },
  },
  SocialPostCardBasic: { clean: trimmed, names: 'job', lines: () => 6, ...large },
  PostCard: {
    clean: trimmed,
    lines: (post, { newRichText }) => (isLinked(post) && (newRichText || supportNativeRichText()) ? 3 : 5),
    ...large,
  },
  ClassicPostCard: { clean: trimmed, lines: () => 5, ...large },
  FeedPostCard: { clean: compactText, lines: () => 5, fontSize: 16, lineSpace: 2, lightColor: '#15161F' },
  ProfessionFeedCard: {
    clean: compactText,
    lines: post => {
      const isFull = post.vote?.options?.length || post.is_job_qa || isLinked(post)
      return linesBesideMedia(post, post.topics, 3, isFull ? 3 : 4)
    },
    fontSize: 16,
    lineSpace: 3,
    lightColor: '#15161F',
  },
} satisfies Record<string, Rule>

export type PostCardName = keyof typeof rules

const smaller = { fontSize: 16, lineSpace: 3 }

/** The title and the text of a post as its card writes them: `text` is for `<CardText folds {...text} />`. */
export function postRules(card: PostCardName, post: Post, options: Options = {}) {
  const { clean, names, fontSize, lineSpace, lightColor, plain }: Rule = rules[card]
  const { jobFeedConfig, showTopics, isV6, newRichText } = options

  const isNamed = names && isJobPost(post)
  const isCooperation = names === 'jobAndCooperation' && isCooperationPost(post)
  const title = isNamed && jobFeedConfig ? jobFeedConfig.contentTitle(post.title) : (post.title ?? '')
  const written = clean(post.text)
  const jobText = () => (jobFeedConfig ? jobFeedConfig.contentText(written) : '发布职位')
  const isLeftOut = showTopics && post.video && title && post.global_topics?.length

  return {
    title,
    text: {
      text: isLeftOut ? '' : isCooperation ? '发布合作' : isNamed ? jobText() : written,
      numberOfLines: getNumberOfLines(card, post, options),
      lightColor,
      ...(card === 'PostCard' && (isV6 || newRichText) ? smaller : { fontSize, lineSpace }),
      ...(newRichText ? { lineHeight: 22 } : supportNativeRichText() ? undefined : plain),
    },
  }
}

const getNumberOfLines = (card: PostCardName, post: Post, options: Options) =>
  options.numberOfLines || rules[card].lines(post, options)

export const isJobPost = ({ is_job_card, is_share }: Post) => Boolean(is_job_card && !is_share)
export const isCooperationPost = ({ is_cooperation_card, is_share }: Post) => Boolean(is_cooperation_card && !is_share)

/** A video leaves little room for words, and less under a title or topics. */
function linesBesideMedia(
  { video, title, imgs }: Post,
  topics: unknown[] | undefined,
  withImages: number,
  alone: number,
) {
  if (video) return title || topics?.length ? 1 : 2
  return imgs?.length ? withImages : alone
}
