import { WorkExpEditorRoot } from '@/page/profile/edit/store/editorRoots'
import { EditWorkExpForm } from '@/page/profile/edit/work/EditWorkExpForm'
import { EditWorkExpHOC } from '@/page/profile/edit/work/EditWorkExpHOC'

/** The editor of one job. */
const EditWorkExp = WorkExpEditorRoot(EditWorkExpHOC(EditWorkExpForm))
export default EditWorkExp
