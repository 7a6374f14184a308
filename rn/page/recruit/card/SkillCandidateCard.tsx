/*
 * Fills the places of TalentCardFrame from one record: plain facts in the first row, titled marks
 * behind an icon in the second, then skills and a tip. The frame decides when somebody counts as
 * seen and calls onShow once for a record, which leads to showTalent; a tap leads to
 * openTalentDetail. All of these, and both buttons, get the same place.
 */
import { observer } from 'mobx-react-lite'
import { GreyTags } from '@/components/tag/GreyTags'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { PhoneButton } from '@/page/recruit/card/PhoneButton'
import { showTalent } from '@/page/recruit/card/showTalent'
import { TalentCardFrame } from '@/page/recruit/card/TalentCardFrame'
import { TagRow, TagWords, TipBox } from '@/page/recruit/card/TalentTags'
import { GroupLeftImage } from '@/page/recruit/card/talentCardParts'
import { openTalentDetail, type ProfileVariant } from '@/page/recruit/contact/openTalentProfile'
import { TalentContactButton } from '@/page/recruit/contact/TalentContactButton'
import type { CardPlace } from '@/page/recruit/contact/talentRecords'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import { useTalentList } from '@/page/recruit/talent/TalentListContext'
import statusIcon from '@/resource/recruit/card/status.png'

interface Props extends CardPlace {
  item: TalentItem
}

/**
 * Holds nothing of a render, so one object serves all cards.
 */
const variant: ProfileVariant = { followsPaidMode: true }

/** A talent by their skills. What marks them has a row of its own. */
export const SkillCandidateCard = observer(function SkillCandidateCard({ item, page, item_no }: Props) {
  const { auth_info } = usePageContext()
  const list = useTalentList()
  // Made once for each render, so that the phone, the contact button, the exposure and the tap
  // name the same page and item_no.
  const place: CardPlace = { page, item_no, namesSource: false }
  const { city, gender_str, degree_str, work_time_str, status_tags = [], skill_tags = [], tip } = watchRecord(item)
  // An empty array adds nothing to flatMap, so missing and empty words fall out: ['上海', undefined,
  // '本科'] becomes ['上海', '本科'].
  const basics = [city, gender_str, degree_str, work_time_str].flatMap(word => word || [])
  // Only tags with a title give a word here; TalentTags, in contrast, shows plain strings as well.
  const marks = status_tags.flatMap(tag => (typeof tag === 'string' ? [] : tag.title))
  return (
    <TalentCardFrame
      item={item}
      actions={<PhoneButton item={item} {...place} />}
      footer={<TalentContactButton item={item} {...place} />}
      onShow={() => showTalent(item, list, place)}
      onPress={() => openTalentDetail({ auth_info, talent: item, list, variant, ...place })}
    >
      {basics.length > 0 ? (
        <TagRow>
          <TagWords words={basics} />
        </TagRow>
      ) : null}
      {status_tags.length > 0 ? (
        <TagRow>
          <GroupLeftImage source={statusIcon} />
          <TagWords words={marks} />
        </TagRow>
      ) : null}
      <GreyTags words={skill_tags} />
      <TipBox words={tip} />
    </TalentCardFrame>
  )
})
