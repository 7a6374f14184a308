/*
 * Turns a record into up to three tags with icons. Each fact is first reduced to its words, and a
 * fact without words is skipped together with its icon; the words also serve as the React key.
 */
import { observer } from 'mobx-react-lite'
import { watchRecord } from '@/core/store/sharedRecord'
import { GroupLeftImage, Tag, Tags, TagText } from '@/page/recruit/card/talentCardParts'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import ageIcon from '@/resource/recruit/card/age.png'
import degreeIcon from '@/resource/recruit/card/degree.png'
import workIcon from '@/resource/recruit/card/work.png'

interface Props {
  item: Partial<TalentItem>
  /** False: the record has the older form. */
  isV4?: boolean
}

/** How long somebody has worked, what they have studied, and how old they are. */
export const TalentBasicsLine = observer(function TalentBasicsLine({ item, isV4 = true }: Props) {
  const { work_time_str, wt, degree_str, edu, age = 0 } = watchRecord(item)
  // The newer field wins and wt fills in, whatever isV4 says: '5年' gives '5年工作经验'.
  const worked = work_time_str || wt
  // isV4 only chooses where the degree comes from. A missing age counts as 0 and gives no tag.
  const facts = [
    { icon: workIcon, words: worked && `${worked}工作经验` },
    { icon: degreeIcon, words: isV4 ? degree_str : edu?.degree },
    { icon: ageIcon, words: age > 0 ? `${age}岁` : undefined },
  ]
  return (
    <Tags>
      {facts.map(({ icon, words }) =>
        words ? (
          <Tag key={words} disabled>
            <GroupLeftImage source={icon} />
            <TagText numberOfLines={1}>{words}</TagText>
          </Tag>
        ) : null,
      )}
    </Tags>
  )
})
