import { record } from '@/core/record/record'
import { filledText } from '@/core/record/values'
import type { CombinationMainListStore } from '@/page/content/circle/combined/CombinationMainListStore'
import { aiColumns } from '@/page/content/circle/publish/aiColumns'

const introduction = record({ title: filledText, desc: filledText, contents: aiColumns })

/** How the server introduces a circle, with texts for a first post. */
export const introductionOf = ({ comboCircleTopInfo }: CombinationMainListStore) =>
  introduction(comboCircleTopInfo) ?? {}
