import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import type { CombinationMainListStore } from '@/page/content/circle/combined/CombinationMainListStore'
import { aiColumns } from '@/page/content/circle/publish/aiColumns'

const introduction = record({ title: text, desc: text, contents: aiColumns })

/** How the server introduces a circle, with texts for a first post. */
export const introductionOf = ({ comboCircleTopInfo }: CombinationMainListStore) =>
  introduction(comboCircleTopInfo) ?? {}
