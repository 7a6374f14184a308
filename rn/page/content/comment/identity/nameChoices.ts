import { hostEventOf } from '@/core/events/hostEventOf'
import { BroadcastChannelRN, sendBroadcastAtChannel } from '@/core/events/sendBroadcastAtChannel'
import { record } from '@/core/record/record'
import { chosenNames, saveUserNames } from '@/page/content/comment/identity/storedNames'
import { getDefaultName, isOnlyContainsRealName } from '@/page/content/comment/identity/userNames'
import { type CommentUserName, commentUserNames } from '@/page/record/comment/CommentUserName'

function choiceOf(key: string, event: string) {
  const told = hostEventOf(event, record({ changedUserNames: commentUserNames }, 'changedUserNames'))
  return {
    /** The whole list with another one chosen: the next comment begins with it, on every page. */
    make(changedUserNames: readonly CommentUserName[]) {
      // Where only the real name is allowed, that was no choice.
      if (isOnlyContainsRealName(changedUserNames)) return
      saveUserNames(key, changedUserNames)
      sendBroadcastAtChannel(BroadcastChannelRN, event, { changedUserNames })
    },
    hear: (take: (chosen: CommentUserName) => void) =>
      told.hear(({ changedUserNames }) => {
        const chosen = getDefaultName(changedUserNames)
        if (chosen) take(chosen)
      }),
  }
}

/** Under which name the member comments until they choose another, by kind of content. */
export const nameChoices = {
  feed: choiceOf(chosenNames.feed, 'select_feed_comment_username'),
  gossip: choiceOf(chosenNames.gossip, 'select_gossip_comment_username'),
}
