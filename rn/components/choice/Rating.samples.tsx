/*
 * Shows a score that can be given, a small one only to look at, and one with half a star.
 */
import { Rating } from '@/components/choice/Rating'
import { alive } from '@/components/sample/alive'
import { samplesOf } from '@/components/sample/Samples'

export default samplesOf(
  alive(Rating, change => ({ onChange: value => change({ value }) })),
  {
    打分: {},
    只看: { value: 4, disabled: true, iconSize: { width: 12, height: 12 }, iconGap: 2 },
    半颗星: { value: 3.5, disabled: true },
  },
  { inline: true },
)
