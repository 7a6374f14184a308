/*
 * Shows the pills in a tab view twice: with a sum, which makes the first label end in "(12)", and
 * with six labels and 5, the index of the last one.
 */
import type { Samples } from '@/components/sample/Samples'
import { inTabView } from '@/components/tab/inTabView'
import { PillScrollTabBar } from '@/components/tab/PillScrollTabBar'

const samples: Samples = {
  name: 'PillScrollTabBar',
  states: {
    平常: inTabView(<PillScrollTabBar sum={12} />),
    放不下: inTabView(<PillScrollTabBar />, ['全部职位', '互联网', '金融', '教育培训', '房地产建筑', '制造业'], 5),
  },
}
export default samples
