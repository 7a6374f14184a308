/*
 * Edits the certificate handed over in the request data, or a new one when there is none. The
 * values live in useAchievementForm, and the rows write their own field into it with set. The name
 * takes a longer way: it is chosen on another page and arrives by broadcast. Saving runs through
 * the form's submit, while deleting calls deleteCertificate directly and is offered only when
 * there is an id.
 */
import { SeparatorLine1 } from '@/components/list/SeparatorLine1'
import { useBroadcast } from '@/core/events/useBroadcast'
import { openRNPage } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { readAs, record } from '@/core/record/record'
import { flag } from '@/core/record/values'
import { type Certificate, certificate } from '@/page/person/data/useFetchQualificationCertificates'
import { AchievementEditor } from '@/page/profile/edit/achievement/AchievementEditor'
import { certificateNamed } from '@/page/profile/edit/achievement/achievementEvents'
import { checkCertificate } from '@/page/profile/edit/achievement/checkAchievement'
import { deleteCertificate } from '@/page/profile/edit/achievement/deleteAchievement'
import { OneLineRow } from '@/page/profile/edit/achievement/OneLineRow'
import { ShareRow } from '@/page/profile/edit/achievement/ShareRow'
import { saveCertificate } from '@/page/profile/edit/achievement/saveAchievement'
import { useAchievementForm } from '@/page/profile/edit/achievement/useAchievementForm'
import { showExpDateYearMonthPicker } from '@/page/profile/edit/datePickers'
import { FormValueRow } from '@/page/profile/edit/form/FormValueRow'

/**
 * Comes from the route, unlike the certificate, which comes in the request data. It is only passed
 * on to the save.
 */
const route = record({ isTop: flag })

const event_name = 'profile_edit_certificate_page'
/**
 * Takes the certificate out of the request data. Where there is none, the default in the component
 * puts nothing in its place.
 */
const handed = readAs(record({ certificate }))
/**
 * One shared object: a {} written as the default in the component would be a new one on every
 * render, and initial would change its identity each time.
 */
const nothing: Certificate = {}

/** A certificate of the member, a new one or one that is handed over. */
export default function EditCertificate() {
  const context = usePageContext()
  const { react_id, req } = context
  const { certificate: stored = nothing } = handed(req.data)
  const { isTop } = useRoute(route)
  const { values, isChanged, isSending, set, submit } = useAchievementForm<Certificate>({
    initial: stored,
    check: checkCertificate,
    // infos comes from the form at the time of the save; the other arguments belong to the page
    // and are added here.
    save: infos => saveCertificate({ context, event_name, infos, isTop }),
  })
  // A certificate that is not stored yet has no id, so id decides the title and whether deleting
  // is offered.
  const { id, title, sub_title, certificate_number, sign_date = '', share_to_friend } = values
  // The page on which the name is chosen lies above this one and sends the name before it closes.
  // Setting only title keeps what was already written in the other fields.
  useBroadcast(certificateNamed, ({ level2Name }) => set({ title: level2Name }))

  // The sign_date in the callback is the month just picked and hides the outer one, which only
  // tells the picker where to open. Nothing changes in the form until the callback runs.
  const pickDate = () =>
    showExpDateYearMonthPicker(react_id, sign_date, true, false, false, sign_date => set({ sign_date }), '获得时间')
  return (
    <AchievementEditor
      title={id ? '编辑证书' : '添加证书'}
      isChanged={isChanged}
      isSending={isSending}
      onSave={submit}
      onDelete={id ? () => deleteCertificate({ context, certificate_id: id, event_name }) : undefined}
    >
      <FormValueRow
        title="证书名称"
        value={title}
        valueHint="请选择资质证书"
        bottomLine={<SeparatorLine1 />}
        onPress={() => openRNPage(context, 'SelectCertificatePage')}
      />
      <OneLineRow
        isOptional
        title="颁发机构"
        placeholder="选填"
        value={sub_title}
        maxLength={40}
        onSave={sub_title => set({ sub_title })}
      />
      <OneLineRow
        isOptional
        title="证书编号"
        placeholder="选填"
        value={certificate_number}
        maxLength={40}
        onSave={certificate_number => set({ certificate_number })}
      />
      <FormValueRow title="获得时间" value={sign_date} valueHint="选填" onPress={pickDate} />
      <ShareRow value={share_to_friend} onChange={share_to_friend => set({ share_to_friend })} />
    </AchievementEditor>
  )
}
