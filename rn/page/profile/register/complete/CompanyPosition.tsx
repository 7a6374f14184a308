/*
 * Shows the page for company and position, or for school and major when the newcomer studies. The
 * record itself decides which: isStudying picks the texts here and the search pages in both rows,
 * and changeSide rewrites the record when the side is switched. Each row opens a search page of
 * the host with the current value and writes the answer back through updateInfo, which ignores it
 * while the record is being sent.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { showCompanySug, showDepartmentSug, showSchoolSug, showTitleSug } from '@/components/picker/suggestionPickers'
import { KTUserIdentityType } from '@/core/member/identityTypes'
import { isGovernment } from '@/core/member/professionPath'
import { IdentityCell } from '@/page/profile/register/complete/IdentityCell'
import { useNewcomer, useNewcomerEditor } from '@/page/profile/register/complete/NewcomerRoot'
import { changeSide, identityTypeOf, isStudying } from '@/page/profile/register/complete/newcomerInfo'
import { Line, PageFrame } from '@/page/profile/register/complete/PageFrame'
import { GrayFormCell } from '@/page/profile/register/complete/registerCells'
import { newcomerSource as from } from '@/page/profile/register/complete/useNewcomerNews'
import { registerPing } from '@/page/profile/register/registerHost'

const { Cards, Switch } = makeParts(tokens => ({
  Cards: view({ marginBottom: 16 }),
  Switch: text({ alignSelf: 'flex-start', paddingVertical: 16, fontSize: 15, color: tokens['common-link'] }),
}))

/** Page 2: where somebody works, or studies. */
export function CompanyPosition() {
  const editor = useNewcomerEditor()
  const isStudent = useNewcomer(isStudying)
  const identityType = useNewcomer(identityTypeOf)
  // The route's identityStyle chooses between two controls for the same change: cards above the
  // rows, or a text link below them.
  const { page, updateInfo, route } = editor

  const change = (toStudies: boolean) => {
    const to = toStudies ? 'student' : 'job'
    registerPing(page, `profile_register_company_position_${to}_click`)
    // Pressing the side that is already chosen is logged but changes nothing, so changeSide runs
    // only for a real switch. The side is read from editor.info at the press, not from the last
    // render.
    if (toStudies !== isStudying(editor.info)) updateInfo(changeSide(editor.info, toStudies))
  }
  return (
    <PageFrame
      title={isStudent ? '你在哪里读书' : '你在哪里工作'}
      subTitle={isStudent ? '找到你的同学和校友' : '找到你的同事和同行'}
    >
      {route.identityStyle ? (
        <Cards>
          <IdentityCell identityType={identityType} onPress={kind => change(kind === KTUserIdentityType.Student)} />
        </Cards>
      ) : null}
      <PlaceRow />
      <Line />
      <RoleRow />
      <Line />
      {route.identityStyle ? null : (
        <Switch accessibilityRole="button" onPress={() => change(!isStudent)}>
          {isStudent ? '我已经工作了' : '我是学生'}
        </Switch>
      )}
    </PageFrame>
  )
}

function PlaceRow() {
  const editor = useNewcomerEditor()
  const { credentials, page, updateInfo } = editor
  const { react_id, req } = page
  const isStudent = useNewcomer(isStudying)
  const company = useNewcomer(info => info.company)
  const choose = () => {
    // Read when pressed, so the search starts from the latest company; a missing one becomes an
    // empty string.
    const { company, profession2 } = editor.info
    const name = company ?? ''
    if (isStudent) {
      showSchoolSug(
        react_id,
        name,
        from,
        (error, { title, sid }) => {
          // A school is taken only with a title. Its id falls back to 0, and both logos are
          // cleared because those in the record belong to the place chosen before.
          if (!error && title) updateInfo({ company: title, cid: sid ?? 0, logo: null, clogo: null })
        },
        credentials,
        { req },
      )
      return
    }
    showCompanySug(
      react_id,
      name,
      isGovernment(profession2),
      false,
      from,
      (error, { title, cid, avatar }) => {
        // Anything but a string counts as no logo. The result goes into logo and clogo alike, so
        // neither keeps the picture of the previous company.
        const logo = typeof avatar === 'string' ? avatar : null
        if (!error) updateInfo({ company: title, cid, logo, clogo: logo })
      },
      { context: { req }, tmp_auth_info: credentials },
    )
  }
  return <GrayFormCell placeholder={isStudent ? '学校' : '公司'} value={company} onPress={choose} />
}

function RoleRow() {
  const editor = useNewcomerEditor()
  const { credentials, page, updateInfo } = editor
  const { react_id, req } = page
  const isStudent = useNewcomer(isStudying)
  const position = useNewcomer(info => info.position)
  const choose = () => {
    const { position, company, cid } = editor.info
    const name = position ?? ''
    const options = { context: { req }, tmp_auth_info: credentials }
    // Shared by both searches below: an error keeps the old position, and otherwise only the title
    // is written.
    const take = (error: null, { title }: { title: string }) => {
      if (!error) updateInfo({ position: title })
    }
    // Departments are looked up with the school's cid and name, which PlaceRow stored as cid and
    // company. Job titles are searched without the company.
    if (isStudent) showDepartmentSug(react_id, name, cid, company ?? '', from, take, options)
    else showTitleSug(react_id, name, from, take, options)
  }
  return <GrayFormCell placeholder={isStudent ? '专业' : '职位'} value={position} onPress={choose} />
}
