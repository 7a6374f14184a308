/*
 * Supplies the ways to ask for a page of each kind of own content, all answering as a feed
 * envelope whatever the service sends.
 */
import {
  getListApi as getJobAnswers,
  getMyArticle,
  getMyFeeds,
  getMyGossips,
} from '@/page/content/creator/api/ownContentApi'
import type { AskContent } from '@/page/content/creator/content/OwnContentStore'
import { readAnswer } from '@/page/content/creator/readAnswer'
import { feedEnvelope } from '@/page/record/feed/FeedEnvelope'
import { asFeedPage, gossipPage } from '@/page/record/gossip/GossipPage'

const readFeeds = readAnswer(feedEnvelope)

export const askFeeds: AskContent = (page, before_id) => getMyFeeds({ page, before_id }).then(readFeeds)

/**
 * Gossips arrive in a page form of their own and are converted after reading.
 */
export const askGossips: AskContent = async (page, before_id) =>
  asFeedPage(await getMyGossips({ page, before_id }).then(readAnswer(gossipPage)))

/**
 * Goes by page number alone; `before_id` isn't passed on.
 */
export const askJobAnswers: AskContent = page => getJobAnswers({ page }).then(readFeeds)

/**
 * Takes the member first; each call returns a new `AskContent`.
 */
export const askArticles =
  (member: number | string): AskContent =>
  (page, before_id) =>
    getMyArticle({ u2: member, page, before_id }).then(readFeeds)
