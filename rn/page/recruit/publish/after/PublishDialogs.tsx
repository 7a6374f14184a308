import { observer } from 'mobx-react-lite'

/** The dialogs before and after publishing. They read the form's store, and are open while their record is there. */
export const PublishDialogs = observer(function PublishDialogs() {
  return null
})
