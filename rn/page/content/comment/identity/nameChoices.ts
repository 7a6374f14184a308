import { hostEventOf } from '@/core/events/hostEventOf'
import { BroadcastChannelRN, sendBroadcastAtChannel } from '@/core/events/sendBroadcastAtChannel'
import { record } from '@/core/record/record'
import { chosenNames, saveUserNames } from '@/page/content/comment/identity/storedNames'
import { CommentUserNameType, getDefaultName, isOnlyContainsRealName } from '@/page/content/comment/userNames'
import { type CommentUserName, commentUserNames } from '@/page/record/comment/CommentUserName'

type Names = readonly CommentUserName[]

/** Where only the real name is allowed, that was no choice. */
const wasFree = (names: Names) => !isOnlyContainsRealName(names)

function choiceOf(key: string, event: string, isKept = wasFree) {
  const told = hostEventOf(event, record({ changedUserNames: commentUserNames }, 'changedUserNames'))
  return {
    /** The whole list with another one chosen: the next comment begins with it, on every page. */
    make(changedUserNames: Names) {
      if (!isKept(changedUserNames)) return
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
  /** A real name counts for the one question. */
  asking: choiceOf(
    chosenNames.asking,
    'select_asking_comment_username',
    names => wasFree(names) && getDefaultName(names)?.username_type !== CommentUserNameType.realName,
  ),
}
