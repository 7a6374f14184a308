/*
 * Edits the project handed over in the request data, or a new one when there is none. Each row
 * writes its own field into the values of useAchievementForm, and submit takes them through
 * checkProject to saveProject. The two date pickers limit each other, so their order depends on
 * values that are already chosen. An id marks a stored project: it changes the title, takes away
 * the header card and offers deleting.
 */
import { TextRow } from '@/components/input/TextRow'
import { SeparatorLine1 } from '@/components/list/SeparatorLine1'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { readAs, record } from '@/core/record/record'
import { flag } from '@/core/record/values'
import { type Project, project } from '@/page/person/data/useFetchProjects'
import { AchievementEditor } from '@/page/profile/edit/achievement/AchievementEditor'
import { checkProject } from '@/page/profile/edit/achievement/checkAchievement'
import { deleteProject } from '@/page/profile/edit/achievement/deleteAchievement'
import { OneLineRow } from '@/page/profile/edit/achievement/OneLineRow'
import { ProjectHeaderCard } from '@/page/profile/edit/achievement/ProjectHeaderCard'
import { ShareRow } from '@/page/profile/edit/achievement/ShareRow'
import { saveProject } from '@/page/profile/edit/achievement/saveAchievement'
import { useAchievementForm } from '@/page/profile/edit/achievement/useAchievementForm'
import { getStartDateDefaultSel, showExpDateYearMonthPicker } from '@/page/profile/edit/datePickers'
import { FormValueRow } from '@/page/profile/edit/form/FormValueRow'

const route = record({ isTop: flag })

const event_name = 'profile_edit_project_page'
/**
 * Stands in end_date in place of a month while a project still goes on, so end_date has to be
 * compared with it before it is used as a date.
 */
const ongoing = '至今'
const handed = readAs(record({ project }))
/**
 * Shared, so that a new project has the same initial object on every render.
 */
const nothing: Project = {}

/** A project of the member, a new one or one that is handed over. */
export default function EditProject() {
  const context = usePageContext()
  const { react_id, req } = context
  const { project: stored = nothing } = handed(req.data)
  const { isTop } = useRoute(route)
  // A refused check stops before the save: with a name but no role, the member is told to fill in
  // the role and no request goes out.
  const { values, isChanged, isSending, set, submit } = useAchievementForm<Project>({
    initial: stored,
    check: checkProject,
    save: infos => saveProject({ react_id, req, event_name, infos, isTop }),
  })
  // The defaults turn missing dates and a missing description into '', which the rows and pickers
  // take as not filled in. Tests on them therefore use || and not ??.
  const { id, project_name, project_role, start_date = '', end_date = '', description = '' } = values

  // Without a start the picker opens at a default month, but the field stays empty until something
  // is picked. The end limits the choice: an end_date of '2024-03' becomes maxValue, while '至今'
  // and '' both give undefined and so no upper limit.
  const pickStart = () =>
    showExpDateYearMonthPicker(
      react_id,
      start_date || getStartDateDefaultSel(),
      false,
      false,
      false,
      start_date => set({ start_date }),
      '开始时间',
      { maxValue: end_date === ongoing ? undefined : end_date || undefined },
    )
  // The counterpart of pickStart: a start of '2024-03' becomes minValue, and an empty start sets
  // no lower limit. An end of '至今' is passed on as the current value, as it is.
  const pickEnd = () =>
    showExpDateYearMonthPicker(react_id, end_date, true, true, false, end_date => set({ end_date }), '结束时间', {
      minValue: start_date || undefined,
    })

  return (
    <AchievementEditor
      title={id ? '编辑项目' : '添加项目'}
      isChanged={isChanged}
      isSending={isSending}
      onSave={submit}
      onDelete={id ? () => deleteProject({ context, project_id: id, event_name }) : undefined}
    >
      {id ? null : <ProjectHeaderCard subTitle="写下它，让同行和机会看到你在做什么" />}
      <OneLineRow
        title="项目名称"
        placeholder="请填写项目名称"
        value={project_name}
        maxLength={40}
        onSave={project_name => set({ project_name })}
      />
      <OneLineRow
        title="担任角色"
        placeholder="请填写担任角色"
        value={project_role}
        maxLength={20}
        onSave={project_role => set({ project_role })}
      />
      <FormValueRow
        title="开始时间"
        value={start_date}
        valueHint="请选择"
        bottomLine={<SeparatorLine1 />}
        onPress={pickStart}
      />
      <FormValueRow title="结束时间" value={end_date} valueHint="请选择" onPress={pickEnd} />
      <SeparatorLine1 />
      <TextRow
        title="项目描述"
        value={description}
        placeholder="做了什么，解决了什么问题，结果如何"
        maxLength={1000}
        onChangeText={description => set({ description })}
      />
      <ShareRow value={values.share_to_friend} onChange={share_to_friend => set({ share_to_friend })} />
    </AchievementEditor>
  )
}
