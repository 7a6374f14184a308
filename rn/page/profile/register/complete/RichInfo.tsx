/*
 * Lists optional additions to a profile: picture, experience, introduction and personal details.
 * Each row reads through a selector whether its part is done and swaps its placeholder for a
 * finished text. The introduction is typed in a sheet on this page and written to the record
 * directly. The others hand over to the host or to another page, and their rows change when the
 * record does.
 */
import { useState } from 'react'
import { OneLineInputSheet } from '@/components/overlay/OneLineInputSheet'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { openEditEduExp, openEditWorkExp } from '@/page/person/editExperience'
import { inputConfig, UserInputGuideType } from '@/page/profile/edit/field/inputConfig'
import { hasExperience, hasIntroduction, hasPersonalInfo } from '@/page/profile/register/complete/checkInfoFilled'
import { useNewcomer, useNewcomerEditor } from '@/page/profile/register/complete/NewcomerRoot'
import { hasLeftJob, isStudying } from '@/page/profile/register/complete/newcomerInfo'
import { Line, PageFrame } from '@/page/profile/register/complete/PageFrame'
import { RegisterPage4Header } from '@/page/profile/register/complete/RegisterPage4Header'
import { ItemCell } from '@/page/profile/register/complete/registerCells'
import { registerPing } from '@/page/profile/register/registerHost'

const { Person } = makeParts(() => ({ Person: view({ marginTop: 28, marginBottom: 20 }) }))

/** Page 4: what others like to know. Any one thing is enough. */
export const RichInfo = () => (
  <PageFrame title="完善更多资料" subTitle="资料越完整，越容易被同行找到">
    <PersonRow />
    <ExperienceRow />
    <Line />
    <IntroductionRow />
    <Line />
    <PersonalRow />
    <Line />
  </PageFrame>
)

function PersonRow() {
  const editor = useNewcomerEditor()
  // Four selectors, each with a single value. One that built an object of all four would return a
  // new object each time, and the row would be drawn at each change of the store.
  const avatar = useNewcomer(info => info.avatar)
  const figure = useNewcomer(info => info.figure)
  const company = useNewcomer(info => info.company)
  const position = useNewcomer(info => info.position)
  const change = () => {
    registerPing(editor.page, 'profile_more_avatar_complete_click')
    // The avatar_src comes first, then avatar, then an empty text. On a host without edit_avatar
    // the tap is logged and nothing more happens.
    const { avatar_src, avatar } = editor.info
    KeltoNative.edit_avatar?.(avatar_src || avatar || '')
  }
  return (
    <Person>
      <RegisterPage4Header
        avatar={avatar}
        figure={figure}
        company={company}
        position={position}
        identityStyle={Boolean(editor.route.identityStyle)}
        onPress={change}
      />
    </Person>
  )
}

/**
 * Shared by the education and the work form, so that both are opened as part of the sign-up.
 */
const inSignUp = { guideFlow: 1, _inWorkflow_: 1, registerFlow: 1, newRegFormStyle: 1 }

function ExperienceRow() {
  const editor = useNewcomerEditor()
  const { page, route } = editor
  // hasExperience makes the same choice between education and work, so label and state agree: a
  // student with nothing but jobs on record still sees 添加教育经历.
  const isStudent = useNewcomer(isStudying)
  const isDone = useNewcomer(hasExperience)
  const name = isStudent ? '教育经历' : '工作经历'
  const open = () => {
    registerPing(page, `profile_more_${isStudent ? 'education' : 'work'}_complete_click`)
    if (isStudent) return openEditEduExp(0, { ...inSignUp, firstEduExp: 1 })
    // Gives 1 only if the route has identityStyle and the newcomer has left his job; without
    // identityStyle it is 0 even for someone who has left.
    const endNoCurrent = Number(Boolean(route.identityStyle) && hasLeftJob(editor.info))
    openEditWorkExp(0, { ...inSignUp, firstWorkExp: 1, endNoCurrent })
  }
  return <ItemCell placeholder={`添加${name}`} value={isDone ? `${name}已完善` : ''} onPress={open} />
}

/**
 * The selector yields only done or not done, so changing one introduction into another does not
 * redraw the row by itself. Opening the sheet does, through setOpen, and the default text is read
 * again then.
 */
function IntroductionRow() {
  const { page, updateInfo, info } = useNewcomerEditor()
  const isDone = useNewcomer(hasIntroduction)
  const [isOpen, setOpen] = useState(false)
  // The lookup may find nothing. Then the row is still drawn, but there is no sheet to open.
  const settings = inputConfig.get(UserInputGuideType.Headline)
  const open = () => {
    registerPing(page, 'profile_more_headline_complete_click')
    setOpen(true)
  }
  // Spaces at the ends are dropped, so a text of spaces alone is stored as empty and the row goes
  // back to its placeholder.
  const save = (typed: string) => {
    updateInfo({ headline: typed.trim() })
    setOpen(false)
  }
  return (
    <>
      <ItemCell placeholder="添加自我介绍" value={isDone ? '自我介绍已完善' : ''} onPress={open} />
      {settings ? (
        <OneLineInputSheet
          visible={isOpen}
          settings={settings}
          defaultValue={info.headline}
          onSave={save}
          onClose={() => setOpen(false)}
        />
      ) : null}
    </>
  )
}

function PersonalRow() {
  const editor = useNewcomerEditor()
  const isDone = useNewcomer(hasPersonalInfo)
  const open = () => {
    registerPing(editor.page, 'profile_more_info_complete_click')
    // The email goes along for editing but does not count towards completion: 绍兴 with a birthday
    // completes the row, an email alone does not.
    const { ht_province, ht_city, birthday, email } = editor.info
    const data = { card: { dist: 0 }, uinfo: { ht_province, ht_city, birthday, email }, registerFlow: 1 }
    openNodePage('contact/edit_all?otherInfo=true', {}, { title: '编辑其他信息', data: toJson(data) })
  }
  return <ItemCell placeholder="添加个人资料" value={isDone ? '个人资料已完善' : ''} onPress={open} />
}
