/*
 * Gives the shared checks three request names, each with a way to open a page under altered
 * answers.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'

testDamagedReplies('home_feeds', answer => openPage('MainFeedListV7', { answer }))
testDamagedReplies('detail_header', answer => openPage('FeedDetailPage?id=51301', { answer }))
testDamagedReplies('like_list', answer => openPage('FeedLikerList?fid=51301', { answer }))
