import { useEffect, useMemo } from 'react'
import { RenderGuard } from '@/components/page/RenderGuard'
import { AiGuideBlock, type AiGuideBlockProps } from '@/page/content/comment/guide/AiGuideBlock'

interface Props extends AiGuideBlockProps {
  contentId: number
  contentType: 'feed' | 'gossip'
  /** The block cannot be drawn: its page takes the guides away. */
  onRenderError?: () => void
}

/** The ready-made comments of a page, which stays whole should they fail. */
export function AiGuideComments({ contentId, contentType, onRenderError, ...block }: Props) {
  const { placement = 'top' } = block
  const data = useMemo(() => ({ contentId, contentType, placement }), [contentId, contentType, placement])
  return (
    <RenderGuard
      name={`ai_comment_guide_${placement}`}
      data={data}
      setPageFailWhenError={false}
      renderError={() => <Failed onRenderError={onRenderError} />}
    >
      <AiGuideBlock {...block} />
    </RenderGuard>
  )
}

function Failed({ onRenderError }: Pick<Props, 'onRenderError'>) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is told once
  useEffect(() => onRenderError?.(), [])
  return null
}
