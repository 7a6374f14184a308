/*
 * Shows the step of the internship flow in which the matching jobs are listed, under a bar of
 * three buttons. The first opens the position filter over the list, the other two send the student
 * back to edit the direction or the requirements. What is shown comes from the store, and as an
 * observer the step draws itself again when the position or the pages change; opening a job goes
 * through `actions`.
 */
import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'
import type { ListRenderItem } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { StudentJobCard } from '@/page/job/campus/StudentJobCard'
import { InternPositionFilter } from '@/page/job/intern/InternPositionFilter'
import { InternSkeleton } from '@/page/job/intern/InternSkeleton'
import { DEFAULT_POSITION } from '@/page/job/intern/internApi'
import type { InternStepProps } from '@/page/job/intern/internForms'
import type { InternJob } from '@/page/job/intern/internRecords'

const { Bar, Choice, ChoiceText } = makeParts(tokens => ({
  Bar: view({
    flexDirection: 'row',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 12,
    backgroundColor: tokens['bg-card'],
  }),
  Choice: touchable(
    {
      flexShrink: 1,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      height: 30,
      paddingHorizontal: 12,
      borderRadius: 15,
      backgroundColor: tokens['tag-gray-bg'],
    },
    { active: { backgroundColor: tokens['tag-selected-bg'] } },
  ),
  ChoiceText: text(
    { flexShrink: 1, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] },
    { active: { color: tokens['common-blue'] } },
  ),
}))

/**
 * The id may not be a string, which a list key has to be.
 */
const keyOf = ({ id }: InternJob) => String(id)

/** The internships that suit the student, and the ways to change what those are. */
export const InternListStep = observer(function InternListStep({ store, actions }: InternStepProps) {
  // This is also the key of the list below: another position mounts a new list, which starts at
  // the top instead of keeping the old scroll offset.
  const { position } = store.listState
  // The function stays the same until `actions` changes, so a change in the store does not by
  // itself make the list draw its rows anew. It reads nothing from the store, only the item and
  // its place, and both go to `openJob`.
  const renderItem = useMemo<ListRenderItem<InternJob>>(
    () =>
      ({ item, index }) => (
        <StudentJobCard
          title={item.title}
          salary={item.salaryText}
          logo={item.companyLogo}
          company={item.companyName}
          facts={[item.cityText, item.daysText, item.durationText]}
          onPress={() => actions.openJob(item, index)}
        />
      ),
    [actions],
  )
  // The default position counts as no filter: the button then reads "职位" and stays grey, otherwise
  // it bears the position's name in blue.
  const isNarrowed = position !== DEFAULT_POSITION
  return (
    <>
      <Bar>
        <ChoiceButton label={isNarrowed ? position : '职位'} active={isNarrowed} onPress={store.openFilter} />
        <ChoiceButton label="求职方向" onPress={() => store.startEdit('direction')} />
        <ChoiceButton label="实习要求" onPress={() => store.startEdit('requirement')} />
      </Bar>
      <PagedFlatList
        key={position}
        // A toast has said why.
        pages={{ ...store.pages.of(store.listed.data), errorMsg: '加载失败' }}
        keyExtractor={keyOf}
        renderItem={renderItem}
        skeleton={<InternSkeleton />}
        emptyText="暂无匹配的实习"
        contentContainerStyle={{ flexGrow: 1, paddingTop: 8 }}
        style={{ flex: 1 }}
      />
      <InternPositionFilter store={store} />
    </>
  )
})

interface ChoiceProps {
  label: string
  /**
   * Left out by the two buttons that lead to an edit step, as they have no chosen state to show.
   * Undefined gives the same grey as false.
   */
  active?: boolean
  onPress: () => void
}

function ChoiceButton({ label, active, onPress }: ChoiceProps) {
  const { tokens } = useTheme()
  return (
    <Choice active={active} hitSlop={6} onPress={onPress}>
      <ChoiceText numberOfLines={1} active={active}>
        {label}
      </ChoiceText>
      <IconPicture kind="down" size={10} color={tokens[active ? 'common-blue' : 'common-tertiary']} />
    </Choice>
  )
}
