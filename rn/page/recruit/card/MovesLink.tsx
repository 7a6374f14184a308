import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { watchRecord } from '@/core/store/sharedRecord'
import { useIsNewLook } from '@/page/recruit/card/TalentCardFrame'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'

interface Props {
  item: TalentItem
  onPress?: (item: TalentItem) => void
}

const { Link, Words } = makeParts(tokens => ({
  Link: touchable({ alignSelf: 'flex-start' }),
  Words: text({ fontSize: 12, lineHeight: 17, color: tokens['common-blue'] }),
}))

/** Leads to what somebody has done lately, where there is something. */
export const MovesLink = observer(function MovesLink({ item, onPress }: Props) {
  const isNew = useIsNewLook()
  if (watchRecord(item).is_job_hunting_dynamic !== 1 || !onPress) return null
  return (
    <Link accessibilityRole="button" hitSlop={8} onPress={() => onPress(item)}>
      {/* In the older look a tag says that they have moved. */}
      <Words>{isNew ? '近期有动向 ›' : '查看动向 ›'}</Words>
    </Link>
  )
})
