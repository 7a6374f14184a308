/*
 * Holds the rows of words that talent cards share. TalentTags and MatchLine read the record and
 * the list's facts, reduce them to plain words and leave the drawing to TagWords and TipBox, which
 * know nothing of records. TagWords chooses between grey tags and words with lines by the look of
 * the member's app. The parts draw nothing when they have no words, so cards can place them
 * without asking.
 */
import { uniq } from 'es-toolkit'
import { observer } from 'mobx-react-lite'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { GreyTag } from '@/components/tag/GreyTag'
import { useTheme } from '@/components/theme/useTheme'
import { watchRecord } from '@/core/store/sharedRecord'
import { useIsNewLook } from '@/page/recruit/card/TalentCardFrame'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import { useTalentList } from '@/page/recruit/talent/TalentListContext'

const { TagRow, Word, Group, GroupWord, Box, Label } = makeParts(tokens => ({
  TagRow: view({ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', rowGap: 6 }),
  // A word with a thin line at its right.
  Word: text(
    {
      marginRight: 8,
      paddingRight: 8,
      borderRightWidth: 1,
      borderRightColor: tokens['common-border'],
      fontSize: 12,
      lineHeight: 14,
      color: tokens['common-secondary'],
    },
    { isLast: { borderRightWidth: 0 } },
  ),
  Group: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    marginRight: 8,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: tokens['common-blue-bg'],
  }),
  GroupWord: text({ maxWidth: 140, fontSize: 12, lineHeight: 20, color: tokens['common-link'] }),
  Box: view({ paddingHorizontal: 10, paddingVertical: 6, borderRadius: 4, backgroundColor: tokens['tag-gray-bg'] }),
  Label: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/**
 * SkillCandidateCard puts its own TagWords into this row. TagWords returns a bare list and relies
 * on a parent like this to wrap it.
 */
export { TagRow }

const apart = { marginRight: 6 }

/** Plain tags. In the newer look they are words with thin lines between them. */
export function TagWords({ words }: { words: readonly string[] }) {
  const isNew = useIsNewLook()
  // The length is that of the list without repeats, so the line at the right is dropped from the
  // word that is really last: ['a', 'b', 'a'] leaves two words, and 'b' at 1 is the last. Without
  // uniq the React keys would clash too.
  return uniq(words).map((word, at, { length }) =>
    isNew ? (
      <Word key={word} isLast={at === length - 1}>
        {word}
      </Word>
    ) : (
      <GreyTag key={word} style={apart}>
        {word}
      </GreyTag>
    ),
  )
}

/** The groups of the talent bank that hold somebody, what marks them, and where and how long they have worked. */
export const TalentTags = observer(function TalentTags({ item }: { item: TalentItem }) {
  const { group_name, status_tags = [], ...talent } = watchRecord(item)
  const { city, gender_str, degree_str, work_time_str, is_job_hunting_dynamic, isJobHuntingDynamicText } = talent
  const isNew = useIsNewLook()
  const { tokens } = useTheme()
  const { openGroups, talentBankFeature } = useTalentList().facts()
  // A tag comes as a plain string or as an object with a title; both end as words.
  const marks = status_tags.map(tag => (typeof tag === 'string' ? tag : tag.title))
  // Marks come first, then the facts; missing and empty ones fall out.
  const words = [...marks, city, gender_str, degree_str, work_time_str].flatMap(word => word || [])
  // Only the older look has this tag. In the newer one MovesLink says the same, on cards that have
  // it.
  const isMoving = is_job_hunting_dynamic === 1 && !isNew
  // A group name alone is not enough: the list must also have a way to open the groups and the
  // feature switched on.
  const showsGroups = Boolean(group_name && openGroups && talentBankFeature)
  // An empty row would still take a gap of the card's column, so nothing is returned at all. The
  // hooks have run by then.
  if (words.length === 0 && !showsGroups && !isMoving) return null
  return (
    <TagRow>
      {showsGroups ? (
        <Group accessibilityRole="button" onPress={() => openGroups?.(item)}>
          <GroupWord numberOfLines={1}>{group_name}</GroupWord>
          <IconPicture kind="right" size={10} color={tokens['common-link']} />
        </Group>
      ) : null}
      <TagWords words={words} />
      {isMoving ? (
        <GreyTag style={{ color: tokens['vip-text'] }}>{isJobHuntingDynamicText || '近期有动向'}</GreyTag>
      ) : null}
    </TagRow>
  )
})

/** In what somebody fits the position, or what they are good at. */
export const MatchLine = observer(function MatchLine({ item }: { item: TalentItem }) {
  const { sub_major_name, jd_match_tags = [] } = watchRecord(item)
  const { showMatchTags } = useTalentList().facts()
  // sub_major_name wins even if there are match tags. Otherwise, with showMatchTags on, ['React',
  // 'Node'] becomes 'React、Node'; without either the words are '' and TipBox draws nothing.
  const words = sub_major_name ? `擅长:${sub_major_name}` : showMatchTags ? jd_match_tags.join('、') : ''
  return <TipBox words={words} />
})

/** A line of the server's in a grey box. */
export const TipBox = ({ words = '' }: { words?: string }) =>
  words.trim() ? (
    <Box>
      <Label numberOfLines={1}>{words.trim()}</Label>
    </Box>
  ) : null
