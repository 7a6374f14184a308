import type { Gossip } from '@/page/record/gossip/Gossip'

const nothing = {
  title: '',
  text: '',
  copy_text: '',
  rich_text: [],
  highlight_text: '',
  pics: [],
  video: undefined,
  vote: undefined,
  shared_gossip: undefined,
  news_gossip: undefined,
  file: '',
  job_qa_ats: [],
} satisfies Gossip

/** A copy of the post without what its author has written. Counts and states stay. */
export const emptyContent = (post: Gossip): Gossip => ({ ...post, ...nothing })
