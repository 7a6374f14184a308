import type { AiColumn } from '@/page/content/publish/aiText/AiColumn'
import { AiTextForm } from '@/page/content/publish/aiText/AiTextForm'
import { type PublishedAiText, useAiTextPublish } from '@/page/content/publish/aiText/useAiTextPublish'

interface Props {
  columns: readonly AiColumn[]
  combo_circle_id: number | string
  editable?: boolean
  onSuccess: (reply: PublishedAiText) => void
}

/** The first post of a member in a circle that joins several companies. */
export function AiTextBox({ columns, editable, ...circle }: Props) {
  return <AiTextForm columns={columns} editable={editable} {...useAiTextPublish(circle)} />
}
