import { ContentRow, GuideDescriptionRow } from '@/page/profile/edit/work/descriptionRows'
import type { WorkFormProps } from '@/page/profile/edit/work/EditWorkExpHOC'
import { CheckedTagRow, GuideTagRow, TagRow } from '@/page/profile/edit/work/tagRows'
import { WorkForm } from '@/page/profile/edit/work/WorkForm'

// The forms of a job: one list of rows, and by what they differ.

const tellShown =
  (fields: (form: WorkFormProps) => object = () => ({})) =>
  (form: WorkFormProps) => {
    if (!form.isHideDescription) form.ping({ ping_type: 'description_show', ...fields(form) })
    if (!form.isHideWorkExpTag) form.ping({ ping_type: 'work_exp_tag_show', ...fields(form) })
  }

export const EditWorkExpForm = (form: WorkFormProps) => <WorkForm {...form} Description={ContentRow} Tags={TagRow} />
EditWorkExpForm.pingClassName = 'EditWorkExpForm'

const tellGuided = tellShown(({ editor }) => ({ work_guide_type: editor.route.work_guide_type ?? '' }))

/** For the guides of the résumé, which point at a row. */
export const WorkExpGuideForm = (form: WorkFormProps) => (
  <WorkForm {...form} Description={GuideDescriptionRow} Tags={GuideTagRow} begin={tellGuided} />
)
WorkExpGuideForm.pingClassName = 'WorkExpGuideForm'

const tellTags = ({ ping, isHideWorkExpTag }: WorkFormProps) => {
  if (!isHideWorkExpTag) ping({ ping_type: 'work_exp_tag_show' })
}

/** For who is about to send a résumé. */
export const WorkExpTagCheckForm = (form: WorkFormProps) => (
  <WorkForm {...form} Description={GuideDescriptionRow} Tags={CheckedTagRow} begin={tellTags} />
)
WorkExpTagCheckForm.pingClassName = 'WorkExpTagCheckForm'

const tellRows = tellShown()

/** For who tells of a new job, or has just registered. */
export const WorkExpCategoryForm = (form: WorkFormProps) => (
  <WorkForm {...form} Description={GuideDescriptionRow} Tags={TagRow} begin={tellRows} />
)
WorkExpCategoryForm.pingClassName = 'WorkExpCategoryForm'

const tellCertification = ({ ping, editor }: WorkFormProps) =>
  ping('profile_edit_work_exp_certification_page', {
    ping_type: 'show',
    refill_company: editor.isSet('refill_company'),
    refill_position: editor.isSet('refill_position'),
  })

/** On the way to a verification. */
export const WorkExpCertificationPage = (form: WorkFormProps) => (
  <WorkForm {...form} Description={ContentRow} Tags={TagRow} begin={tellCertification} />
)
WorkExpCertificationPage.pingClassName = 'WorkExpCertificationPage'
