/*
 * Shows recommended tags in a row and opens the pressed one with the page's context.
 */
import { usePageContext } from '@/core/page/PageContext'
import type { RecommendedTag } from '@/page/network/people/PeopleSource'
import { AiRecommendTagRow } from '@/page/network/tag/AiRecommendTagRow'
import { openTag } from '@/page/network/tag/NetworkTag'

/** What else the member may look for. */
export function RecommendedTags({ tags }: { tags: readonly RecommendedTag[] }) {
  const page = usePageContext()
  return <AiRecommendTagRow tags={tags} onTagPress={tag => openTag(page, tag, 'network_tab')} />
}

/**
 * One function for the module, so lists get the same renderTags on every render.
 */
export const renderTags = (tags: readonly RecommendedTag[]) => <RecommendedTags tags={tags} />
