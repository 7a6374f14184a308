/*
 * Runs the shared check for damaged replies on three pages. `WorkplaceHelpPage` comes twice, once
 * for each of two requests.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'

testDamagedReplies('get_browse_histories', answer => openPage('BrowseHistoryPage', { answer }))
testDamagedReplies('get_live_feeds', answer => openPage('LiveRoomPage?id=1', { answer }))
testDamagedReplies('theme_page', answer => openPage('WorkplaceHelpPage?mid=31', { answer }))
testDamagedReplies('theme_feeds', answer => openPage('WorkplaceHelpPage?mid=31', { answer }))
