/*
 * Shows one section by itself, then the list of three, which has to be given `loading` or it would
 * draw nothing.
 */
import { allOnStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { PlaceholderList } from '@/components/skeleton/PlaceholderList'
import { PlaceholderSection } from '@/components/skeleton/PlaceholderSection'

const samples: Samples[] = [
  { name: 'PlaceholderSection', states: allOnStage({ 平常: <PlaceholderSection /> }) },
  { name: 'PlaceholderList', states: allOnStage({ 平常: <PlaceholderList loading /> }) },
]
export default samples
