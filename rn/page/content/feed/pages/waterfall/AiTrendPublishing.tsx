/*
 * Draws the publish button over the list and, while mounted, hands finished posts to the store.
 * The store decides through publishSchema whether there is a button at all.
 */
import { type RefObject, useEffect } from 'react'
import type { FlatList } from 'react-native'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { showTop } from '@/page/content/feed/list/queue/AddedPosts'
import { PublishButton } from '@/page/content/feed/pages/subtab/PublishButton'
import type { AiTrendListStore } from '@/page/content/feed/pages/waterfall/AiTrendListStore'
import { addFeedPublishListener } from '@/page/content/publish/publishListeners'
import { publishTargets } from '@/page/content/publish/queue/publishTargets'

/** The host's tabs may lie over the end of the page. */
const aboveTabs = { bottom: 96 }

interface Props {
  store: AiTrendListStore
  scrollViewRef: RefObject<FlatList | null>
}

/** The list's own way to publish, for hosts that can. */
export function AiTrendPublishing({ store, scrollViewRef }: Props) {
  const context = usePageContext()
  const { publishSchema } = store
  useEffect(() => {
    const listener = addFeedPublishListener({
      config: { postPubTarget: publishTargets.AiTrendPublishTarget },
      onTaskSuccess(posts) {
        // The store comes first, so the new card is already in the columns when the list is sent
        // to its top.
        store.onPublishTaskSuccess(posts)
        showTop(scrollViewRef)
      },
    })
    return listener.remove
  }, [store, scrollViewRef])

  // This return has to stay below the hooks, which must run on every render. The listener is
  // therefore registered even without a button.
  if (!publishSchema) return null
  return <PublishButton style={aboveTabs} onPress={() => openSchemaThrottle(context, publishSchema)} />
}
