import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { watchRecord } from '@/core/store/sharedRecord'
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
export const MovesLink = observer(({ item, onPress }: Props) =>
  watchRecord(item).is_job_hunting_dynamic === 1 && onPress ? (
    <Link accessibilityRole="button" hitSlop={8} onPress={() => onPress(item)}>
      <Words>近期有动向 ›</Words>
    </Link>
  ) : null,
)
