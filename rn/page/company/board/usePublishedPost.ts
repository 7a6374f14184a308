import { useEffect } from 'react'
import { toast } from '@/core/message/toast'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { newSteps } from '@/page/content/publish/newSteps'
import { addFeedPublishListener } from '@/page/content/publish/publishListeners'

const fr = 'creator_homepage'

/** Opens what the member has published, once it is online. */
export function usePublishedPost() {
  const page = usePageContext()
  useEffect(() => {
    const isNewStep = newSteps()
    let timer: ReturnType<typeof setTimeout>
    const { remove } = addFeedPublishListener({
      onTaskSuccess(posts) {
        const [post] = posts
        if (!post || !isNewStep(posts)) return
        toast('发布成功')
        const { id, egid, gossip_category } = post
        if (post.style1) {
          openSchema(page, screenRoute('FeedDetailPage', { id, use_rn: 1, fr }))
          return
        }
        timer = setTimeout(
          () => openSchema(page, screenRoute('GossipDetailPage', { egid, gid: id, gossip_category, fr })),
          1000,
        )
      },
      onTaskFail(posts) {
        if (isNewStep(posts)) toast('发布失败，请重新尝试')
      },
    })
    return () => {
      clearTimeout(timer)
      remove()
    }
  }, [page])
}
